import { translate, translateComponent } from '@/localisation';
import {
  formatCents,
  formatDiscounts,
  formatRateOld,
  secondsToTimeString,
  toTitleCase,
} from '@/services/format';
import type { Rental, RentalBilling, RentalCoupon } from '@/services/records';

/** The texts of a receipt. Without a rental, its amounts read "–". */
export function receiptLines(rental: Rental | undefined) {
  const { currency, rate, perk, coupon, ...amounts } = rental?.billing ?? {};
  const formatAmount = (cents: number | null | undefined) =>
    rental ? formatCents(cents, currency) : '–';
  const product = toTitleCase(rental?.hardware?.hardware_product_name);
  const base = perk?.waive_base_rate ? 0 : rate?.base;
  const membership = [
    formatDiscounts(perk?.free_time, perk?.discount, fromCents(perk?.money_off), currency),
    perk?.waive_base_rate && translate('rental.waivedBaseRate'),
  ];

  const lines = {
    activity: [product, translate('rental.rentalSuffix')].filter(Boolean).join(' '),
    duration: rental ? secondsToTimeString(rental.duration) : '–',
    usageSubtotal: formatAmount(amounts.usage_sub_total),
    rate: formatRateOld(
      fromCents(base),
      fromCents(rate?.price_per_period),
      rate?.period_duration,
      currency,
    ),
    MembershipDiscount: membership.filter(Boolean).join(', '),
    voucher: formatDiscounts(...voucherDiscounts(coupon), currency),
    tax:
      formatAmount(amounts.tax_amount) +
      (amounts.tax_rate == null ? '' : ` (${amounts.tax_rate}%)`),
  };
  const names = Object.keys(lines) as (keyof typeof lines)[];
  return {
    lines: names
      .filter(name => lines[name])
      .map(name => ({ label: translateComponent(`rental.receipt.${name}`), value: lines[name] })),
    total: formatAmount(amounts.total),
    note: chargeNote(amounts),
  };
}

/** Follows the total if the charge is pending or was voided. */
function chargeNote({ pending_charge, void_charge }: RentalBilling) {
  if (pending_charge?.pending) return ` (${translate('pending')})`;
  return void_charge ? `\n(${translate('voidedbyadmin')})` : '';
}

/** Free seconds, percent and amount off. The server may send a value in its own field or as `discount`. */
function voucherDiscounts(coupon: RentalCoupon | null | undefined) {
  const { discount, free_time, money_off } = coupon ?? {};
  const kind = coupon?.discount_type || coupon?.type || 'percent';
  return [
    free_time || (kind === 'time' ? discount : 0),
    kind === 'percent' ? discount : 0,
    fromCents(money_off || (kind === 'money' ? discount : 0)),
  ] as const;
}

const fromCents = (cents: number | null | undefined) => (cents ?? 0) / 100;
