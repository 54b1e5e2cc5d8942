import type { LatLng, LegacyId, Sent } from './sent';

export type Rental = Sent<
  {
    /** The rental's gid. */
    id: string;
    old_id: LegacyId;
    /** "active" or "completed"; servers may know further ones. */
    status: string;
    start: RentalStart;
    /** The start instant where `start.time` is missing. */
    startTime: string;
    end: Sent<{ time: string }>;
    /** The end instant that the app itself notes when it ends the rental. */
    endTime: string;
    /** The instant the rider promised to return by. */
    end_by: string;
    duration: number;
    /** 1 to 5 stars. */
    rating: number;
    payment_method_id: string;
    hardware: RentalHardware;
    system: RentalSystemRef;
    billing: RentalBilling;
    /** The kind of device where the hardware names no product. */
    type: string;
    /** The unit's number where the hardware has none. */
    hardwareNumber: number | string;
  },
  'id'
>;

export type RentalStart = Sent<LatLng & { time: string; station: RentalStationRef }>;

/** `id` is the station's gid. */
export type RentalStationRef = Sent<LatLng & { id: string; name: string }>;

export type RentalSystemRef = Sent<{
  /** The system's gid. */
  id: string;
  old_id: LegacyId;
  /** A rental ended this soon after its start is asked what went wrong. Missing or 0: 300. */
  grace_period: number;
  logo_url: string;
}>;

export type RentalHardware = Sent<{
  /** The unit's gid. */
  id: string;
  old_id: LegacyId;
  /** The number painted on the unit. */
  number: number;
  display_name: string;
  /** Names the unit's kind ("kayak") and finds its steps for starting and ending. */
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

export type RentalHardwareLink = Sent<{
  hardware_product_name: string;
  display_name: string;
  mac: string;
  vendor_id: string;
  /** Only on a parent. */
  children: RentalHardwareLink[];
}>;

export type RentalBilling = Sent<{
  total: number;
  /** ISO 4217 code of every amount here; "USD" when missing. */
  currency: string;
  usage_sub_total: number;
  tax_amount: number;
  /** Percent. */
  tax_rate: number;
  pending_charge: Sent<{ pending: boolean }>;
  /** Anything truthy: an administrator has voided the charge. */
  void_charge: unknown;
  rate: RentalRate;
  perk: RentalPerk;
  coupon: RentalCoupon;
}>;

export type RentalRate = Sent<{
  id: string;
  base: number;
  /** The base fare where `base` is missing. */
  base_rate: number;
  /** Seconds that the base fare covers. */
  base_included_time: number;
  price_per_period: number;
  period_duration: number;
  /** Seconds before charging starts. */
  free_time: number;
}>;

export type RentalPerk = Sent<{
  membership_id: string;
  membership_name: string;
  waive_base_rate: boolean;
  free_time: number;
  /** Percent. */
  discount: number;
  money_off: number;
}>;

export type DiscountType = 'percent' | 'money' | 'time';

export type RentalCoupon = Sent<{
  id: string;
  code: string;
  discount_type: DiscountType;
  /** The discount's type where `discount_type` is missing. */
  type: DiscountType;
  /** Percent, cents or seconds, as its type says. */
  discount: number;
  free_time: number;
  money_off: number;
}>;

export type RentalStats = Sent<{
  total_ended_rentals: number;
  /** Set by the app while the count runs ahead of the server. */
  isOptimisticUpdate: boolean;
}>;

export type RentalRoute = Sent<{
  id: string;
  display_name: string;
  /** Newest point first. */
  route: LatLng[];
}>;

/** Opens or closes one lock. Never stored on the phone. */
export type BluetoothKeys = Sent<{ eKey: string; passKey: string; eKeyOptional: boolean }>;
