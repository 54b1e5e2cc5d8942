import type { FromServer, LegacyId } from './fromServer';
import type { DiscountType } from './rentals';

export type PaymentCard = FromServer<
  {
    id: string;
    card: FromServer<{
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

/** The card sheet needs this to add a card. */
export type SetupIntent = FromServer<{
  client_secret: string;
  /** The customer's id at the card-payment service. */
  customer: string;
}>;

export type UserCoupon = FromServer<
  {
    /** The legacy id. */
    id: LegacyId;
    gid: string;
    code: string;
    system_gid: string;
    discount_type: DiscountType;
    /** Used if `discount_type` is missing. */
    type: DiscountType;
    /** Percent, cents or seconds, depending on `discount_type`. */
    discount: number;
  },
  'gid'
>;

export type WalletBalance = FromServer<
  {
    id: string;
    /** ISO 4217 code, in upper or lower case. */
    currency: string;
    balance: number;
    /** The operator that holds the balance; missing for the general wallet. */
    partner_name: string;
  },
  'id'
>;
