import { translate, translateComponent } from '@/localisation';
import {
  formatCents,
  formatDiscounts,
  formatRateOld,
  secondsToTimeString,
  toTitleCase,
} from '@/services/format';
import type { Rental, RentalBilling } from '@/services/records';

/** The texts of a receipt. Without a rental, its amounts read "–". */
export function receiptLines(rental: Rental | undefined) {
  const billing = rental?.billing ?? {};
  const { currency, rate, tax_rate } = billing;
  const formatAmount = (cents: number | null | undefined) =>
    rental ? formatCents(cents, currency) : '–';
  const product = toTitleCase(rental?.hardware?.hardware_product_name);
  const baseRate = billing.perk?.waive_base_rate ? 0 : fromCents(rate?.base);
  const pricePerPeriod = fromCents(rate?.price_per_period);

  const lines = [
    ['activity', joinTexts(' ', product, translate('rental.rentalSuffix'))],
    ['duration', rental ? secondsToTimeString(rental.duration) : '–'],
    ['usageSubtotal', formatAmount(billing.usage_sub_total)],
    ['rate', formatRateOld(baseRate, pricePerPeriod, rate?.period_duration, currency)],
    ['MembershipDiscount', membershipDiscount(billing)],
    ['voucher', voucherDiscount(billing)],
    [
      'tax',
      formatAmount(billing.tax_amount) + (tax_rate || tax_rate === 0 ? ` (${tax_rate}%)` : ''),
    ],
  ] as const;
  return {
    lines: lines
      .filter(([, value]) => value)
      .map(([name, value]) => ({ label: translateComponent(`rental.receipt.${name}`), value })),
    total: formatAmount(billing.total),
    note: chargeNote(billing),
  };
}

/** Printed directly after the total, so it begins with a space or a line break. */
function chargeNote({ pending_charge, void_charge }: RentalBilling) {
  if (pending_charge?.pending) return ` (${translate('pending')})`;
  return void_charge ? `\n(${translate('voidedbyadmin')})` : '';
}

function membershipDiscount({ perk, currency }: RentalBilling) {
  if (!perk) return '';
  const { free_time, discount, money_off, waive_base_rate } = perk;
  return joinTexts(
    ', ',
    formatDiscounts(free_time, discount, fromCents(money_off), currency),
    waive_base_rate && translate('rental.waivedBaseRate'),
  );
}

/** The server may send a voucher's value in a field of its own, or as `discount`. */
function voucherDiscount({ coupon, currency }: RentalBilling) {
  if (!coupon) return '';
  const { discount, free_time, money_off } = coupon;
  const kind = coupon.discount_type || coupon.type || 'percent';
  return formatDiscounts(
    free_time || (kind === 'time' ? discount : 0),
    kind === 'percent' ? discount : 0,
    fromCents(money_off || (kind === 'money' ? discount : 0)),
    currency,
  );
}

const joinTexts = (separator: string, ...texts: (string | false | null | undefined)[]) =>
  texts.filter(Boolean).join(separator);

const fromCents = (cents: number | null | undefined) => (cents ?? 0) / 100;
