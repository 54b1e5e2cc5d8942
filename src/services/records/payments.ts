import type { DiscountType } from './rentals';
import type { LegacyId, Sent } from './sent';

export type PaymentCard = Sent<
  {
    id: string;
    card: Sent<{
      /** Such as "visa". */
      brand: string;
      last4: string;
      /** 1 to 12. */
      exp_month: number;
      /** Four digits. */
      exp_year: number;
      /** "prepaid" cards are refused. */
      funding: string;
    }>;
  },
  'id'
>;

/** What the card sheet needs to add a card. */
export type SetupIntent = Sent<{
  client_secret: string;
  /** The customer's id at the card-payment service. */
  customer: string;
}>;

/** A voucher that the rider holds. */
export type UserCoupon = Sent<
  {
    /** The legacy id. */
    id: LegacyId;
    gid: string;
    code: string;
    system_gid: string;
    discount_type: DiscountType;
    /** The discount's type where `discount_type` is missing. */
    type: DiscountType;
    /** Percent, cents or seconds, as its type says. */
    discount: number;
  },
  'gid'
>;

export type WalletBalance = Sent<
  {
    id: string;
    /** ISO 4217 code, in any case. */
    currency: string;
    balance: number;
    /** The operator that holds the balance; missing for the general wallet. */
    partner_name: string;
  },
  'id'
>;
