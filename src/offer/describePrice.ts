import { formatCurrency, getIntervalInfo } from '@/services/format';
import type { MembershipPrice } from '@/services/records';

/** "$12.50 / 1 month"; only the amount where it is paid once. */
export function describePrice(
  { price, interval }: MembershipPrice,
  currencyCode: string | null | undefined,
) {
  const amount = formatCurrency(price, currencyCode);
  if (!interval) return amount;
  const { value, units } = getIntervalInfo(interval);
  return `${amount} / ${value} ${units}`;
}
