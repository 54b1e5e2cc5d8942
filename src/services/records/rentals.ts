import type { FromServer, LatLng, LegacyId } from './fromServer';

// See `FromServer` for missing values and units of measurement.

export type Rental = FromServer<
  {
    /** The rental's gid. */
    id: string;
    old_id: LegacyId;
    /** "active" or "completed"; servers may know further ones. */
    status: string;
    start: RentalStart;
    /** The start, if `start.time` is missing. */
    startTime: string;
    end: FromServer<{ time: string }>;
    /** The end, set by the app itself when it ends the rental. */
    endTime: string;
    /** When the rider wants to be back. */
    end_by: string;
    duration: number;
    /** 1 to 5 stars. */
    rating: number;
    payment_method_id: string;
    hardware: RentalHardware;
    system: RentalSystemRef;
    billing: RentalBilling;
    /** The kind of unit, if `hardware` names no product. */
    type: string;
    /** The unit's number, if `hardware` has none. */
    hardwareNumber: number | string;
  },
  'id'
>;

export type RentalStart = FromServer<LatLng & { time: string; station: RentalStationRef }>;

/** `id` is the station's gid. */
export type RentalStationRef = FromServer<LatLng & { id: string; name: string }>;

export type RentalSystemRef = FromServer<{
  /** The system's gid. */
  id: string;
  old_id: LegacyId;
  /** Riders who end a rental within this time are asked what went wrong. Missing or 0 means 300 seconds. */
  grace_period: number;
  logo_url: string;
}>;

export type RentalHardware = FromServer<{
  /** The unit's gid. */
  id: string;
  old_id: LegacyId;
  /** The number painted on the unit. */
  number: number;
  display_name: string;
  /** The unit's kind, such as "kayak". Used to look up its steps for starting and ending. */
  hardware_product_name: string;
  type_name: string;
  /** The lock's Bluetooth address. */
  mac: string;
  /** The lock's id at its maker. */
  vendor_id: string;
  last_lat: number;
  last_lng: number;
  /** What this unit is mounted on or stands in. */
  parents: RentalHardwareLink[];
  /** What is mounted on this unit, such as its lock. */
  children: RentalHardwareLink[];
}>;

export type RentalHardwareLink = FromServer<{
  hardware_product_name: string;
  display_name: string;
  mac: string;
  vendor_id: string;
  /** Only on a parent. */
  children: RentalHardwareLink[];
}>;

export type RentalBilling = FromServer<{
  total: number;
  /** ISO 4217 code of every amount here; "USD" when missing. */
  currency: string;
  usage_sub_total: number;
  tax_amount: number;
  /** Percent. */
  tax_rate: number;
  pending_charge: FromServer<{ pending: boolean }>;
  /** Truthy if an administrator has voided the charge. */
  void_charge: unknown;
  rate: RentalRate;
  perk: RentalPerk;
  coupon: RentalCoupon;
}>;

export type RentalRate = FromServer<{
  id: string;
  base: number;
  /** The base fare, if `base` is missing. */
  base_rate: number;
  /** Seconds that the base fare covers. */
  base_included_time: number;
  price_per_period: number;
  period_duration: number;
  /** Free seconds at the start of the rental. */
  free_time: number;
}>;

export type RentalPerk = FromServer<{
  membership_id: string;
  membership_name: string;
  waive_base_rate: boolean;
  free_time: number;
  /** Percent. */
  discount: number;
  money_off: number;
}>;

export type DiscountType = 'percent' | 'money' | 'time';

export type RentalCoupon = FromServer<{
  id: string;
  code: string;
  discount_type: DiscountType;
  /** Used if `discount_type` is missing. */
  type: DiscountType;
  /** Percent, cents or seconds, depending on `discount_type`. */
  discount: number;
  free_time: number;
  money_off: number;
}>;

export type RentalStats = FromServer<{
  total_ended_rentals: number;
  /** `total_ended_rentals` includes a rental that the app has counted before the server. */
  isOptimisticUpdate: boolean;
}>;

export type RentalRoute = FromServer<{
  id: string;
  display_name: string;
  /** Newest point first. */
  route: LatLng[];
}>;

/** The keys to one lock. Never store them on the phone. */
export type BluetoothKeys = FromServer<{ eKey: string; passKey: string; eKeyOptional: boolean }>;
