import type { FromServer } from './fromServer';

// See `FromServer` for missing values and units of measurement.

export type Membership = FromServer<
  {
    id: string;
    name: string;
    color_primary: string;
    logo_url: string;
    auth_type: MembershipAuthType;
    /** A member's e-mail address must end with one of these. */
    valid_emails: string[];
    /** ISO 4217 code of the prices; "USD" when missing. */
    currency_code: string;
    prices: MembershipPrice[];
    perks: Perk[];
    data: FromServer<{ docs: MembershipDocument[] }>;
    /** The amount reserved on the card, in place of the system's `credit_card_hold`. */
    credit_card_hold: number;
  },
  'id'
>;

/**
 * How riders join: with a confirmed e-mail address, with a password, or once an administrator has
 * approved. Missing or empty: at once.
 */
export type MembershipAuthType = 'email' | 'password' | 'admin' | '';

export type MembershipPrice = FromServer<
  {
    id: string;
    /** Whole units (dollars), not cents. */
    price: number;
    /** Seconds between charges. */
    interval: number;
  },
  'id'
>;

/** A document that riders hand in when they ask to join. */
export type MembershipDocument = FromServer<{
  name: string;
  description: string;
  required: boolean;
}>;

/** A document that a rider has picked on the phone. */
export type AttachedDocument = {
  uri: string;
  fileName: string;
  /** `MembershipDocument.name`. */
  documentName: string;
  /** The MIME type. */
  type: string;
};

/** An uploaded document. */
export type StoredDocument = { url: string; name: string };

/** What a membership gives in one system, such as free time. */
export type Perk = FromServer<{
  uuid: string;
  /** The system's gid. */
  system_uuid: string;
  /** Once this is set, the perk no longer counts. */
  archived_on: string;
  system_name: string;
  /** Set if the perk holds at one station only. */
  station_id: string;
  station_name: string;
  /** Free seconds a day. */
  free_time: number;
  /** Percent. */
  discount: number;
  money_off: number;
  currency_code: string;
  waive_base_rate: boolean;
  reservation: boolean;
  /** Units can be reserved in fixed time slots only, and used in standard hours only. */
  no_flex: boolean;
  /** One of `TRANSIT_TYPE`, or a kind that the app does not know. */
  mobility_type: number;
  color_primary: string;
}>;

export const TRANSIT_TYPE = {
  BIKESHARE: 13,
  BIKE_LOCKER: 14,
  ON_BIKESHARE: 15,
  KEY_BOX: 16,
  BIKE_ROOM: 17,
  CAR_SHARE: 18,
  SCOOTER: 19,
  KAYAK: 20,
  BUS: 21,
  BLE_BIKESHARE: 22,
  BEACH_CHAIR: 23,
} as const;

/** A membership that the rider holds or has asked for. */
export type UserMembership = FromServer<
  {
    id: string;
    /** `Membership.id`. */
    membership_id: string;
    membership: Pick<
      Membership,
      'id' | 'name' | 'logo_url' | 'auth_type' | 'perks' | 'credit_card_hold'
    >;
    active: boolean;
    expired: boolean;
    /** The rider has cancelled its renewal. */
    canceled: boolean;
    canceled_on: string;
    approved_on: string;
    rejected_on: string;
    expires_on: string;
    renews_on: string;
    /** Where the confirmation code was sent. */
    email: string;
    membership_price: FromServer<{
      /** Whole units (dollars), not cents. */
      price: number;
      renewal_interval: string;
      auto_renews: boolean;
    }>;
  },
  'id'
>;
