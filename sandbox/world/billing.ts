import type {
  Perk,
  Rate,
  RentalBilling,
  RentalCoupon,
  RentalPerk,
  RentalRate,
  UserCoupon,
} from '@/services/records';

/** What the price of a rental depends on, besides its length. */
export type Pricing = {
  rate?: RentalRate;
  perk?: RentalPerk;
  coupon?: RentalCoupon;
  currency: string;
  taxPercent: number;
};

/** Computes the price of a rental of this length. All amounts are in cents. */
export function createBill(seconds: number, pricing: Pricing): RentalBilling {
  const { rate, perk, coupon, currency, taxPercent } = pricing;
  const usage = usageCents(seconds, pricing);
  const discounted = [perk, coupon].reduce(
    (cents, benefit) => cents * (1 - percentOff(benefit) / 100) - (benefit?.money_off ?? 0),
    usage,
  );
  const subTotal = Math.max(0, Math.round(discounted));
  const tax = Math.round((subTotal * taxPercent) / 100);
  return {
    currency,
    usage_sub_total: subTotal,
    tax_rate: taxPercent,
    tax_amount: tax,
    total: subTotal + tax,
    rate,
    perk,
    coupon,
  };
}

/** The price before discounts: first the free time, then the base rate and each period begun. */
function usageCents(seconds: number, { rate, perk, coupon }: Pricing) {
  const freeSeconds = (rate?.free_time ?? 0) + (perk?.free_time ?? 0) + (coupon?.free_time ?? 0);
  const chargedSeconds = seconds - freeSeconds;
  if (!rate || chargedSeconds <= 0) return 0;

  const base = perk?.waive_base_rate ? 0 : (rate.base ?? 0);
  const secondsAfterBase = Math.max(0, chargedSeconds - (rate.base_included_time ?? 0));
  const periods = rate.period_duration ? Math.ceil(secondsAfterBase / rate.period_duration) : 0;
  return base + periods * (rate.price_per_period ?? 0);
}

function percentOff(benefit: RentalPerk | RentalCoupon | undefined) {
  if (!benefit) return 0;
  const isOtherDiscount = 'discount_type' in benefit && benefit.discount_type !== 'percent';
  return isOtherDiscount ? 0 : (benefit.discount ?? 0);
}

export function toRentalRate(rate: Rate): RentalRate {
  return {
    id: rate.gid ?? undefined,
    base: rate.base_rate,
    price_per_period: rate.price_per_period,
    period_duration: rate.period_duration,
    free_time: rate.free_time,
  };
}

export function toRentalPerk(perk: Perk, membership: { id: string; name?: string | null }) {
  return {
    membership_id: membership.id,
    membership_name: membership.name,
    waive_base_rate: perk.waive_base_rate,
    free_time: perk.free_time,
    discount: perk.discount,
    money_off: perk.money_off,
  } satisfies RentalPerk;
}

export function toRentalCoupon({ gid, code, discount_type, type, discount }: UserCoupon) {
  const kind = discount_type ?? type;
  return {
    id: gid,
    code,
    discount_type: kind,
    discount,
    free_time: kind === 'time' ? discount : undefined,
    money_off: kind === 'money' ? discount : undefined,
  } satisfies RentalCoupon;
}
