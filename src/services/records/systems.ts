import type { FromServer, LatLng, LegacyId } from './fromServer';

// See `FromServer` for missing values and units of measurement.

/** An operator's fleet in one town or park, and its settings. */
export type RentalSystem = FromServer<{
  /** The legacy id. (In `RentalSystemRef`, `id` is the gid.) */
  id: LegacyId;
  gid: string;
  /** If `true`, rentals here need the phone's position and are tracked. */
  use_user_device_gps: boolean;
  /** Returns need a photo unless this is `false`. */
  enable_photo_end_rental: boolean;
  /** Rentals need a card if `hasRates` and `billing` are true, unless `allow_rental_without_card` is. */
  hasRates: boolean;
  billing: boolean;
  allow_rental_without_card: boolean;
  /** Asks for a card whatever the other flags say. */
  requireCreditCard: boolean;
  /** If `true`, the rider does not choose a rate. */
  use_dynamic_pricing: boolean;
  /** The tutorial comes before every rental, not only before the first. */
  always_show_rental_tutorial: boolean;
  /** `Perk.uuid` of the rider's last rental in this system. */
  last_perk_id: string;
  /** `UserCoupon.gid` of the rider's last rental in this system. */
  last_coupon_id: string;
  credit_card_hold: number;
  /** Whether the opening times below apply. */
  operating_hours: boolean;
  /** Seconds after midnight UTC. */
  open_time: number;
  close_time: number;
  /** Missing or 0: no limit. */
  maxOpenRentals: number;
}>;

export type Rate = FromServer<{
  gid: string;
  name: string;
  price_per_period: number;
  base_rate: number;
  /** Free seconds at the start of a rental. */
  free_time: number;
  period_duration: number;
}>;

/** Ignore case when comparing. The map draws unknown types in a neutral style. */
export type ZoneType =
  | 'system'
  | 'parking'
  | 'preferred'
  | 'slowzone'
  | 'restricted'
  | 'nogo'
  | 'deployment';

export type LocationGpsList = FromServer<{ zones: SystemZone[]; locations: ReturnLocation[] }>;

export type SystemZone = FromServer<{
  id: LegacyId;
  name: string;
  /** A `ZoneType` in upper or lower case, or one that the app does not know. */
  zoneType: string;
  coordinates: LatLng[];
}>;

export type ReturnLocation = FromServer<
  LatLng & {
    id: LegacyId;
    name: string;
    /** Metres. */
    radius: number;
    /** The number of units at this location. */
    available: number;
    hardwareTypeName: string;
  }
>;
