import { formatCurrency, getIntervalInfo } from '@/services/format';
import type { MembershipPrice } from '@/services/records';

/** "$12.50 / 1 month", or only "$12.50" for a single payment. */
export function formatMembershipPrice(
  { price, interval }: MembershipPrice,
  currencyCode: string | null | undefined,
) {
  const amount = formatCurrency(price, currencyCode);
  if (!interval) return amount;
  const { value, units } = getIntervalInfo(interval);
  return `${amount} / ${value} ${units}`;
}
