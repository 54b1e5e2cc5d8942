import type { FromServer, LegacyId } from './fromServer';

// See `FromServer` for missing values and units of measurement.

/** One rentable unit. */
export type Hardware = FromServer<
  {
    /** The unit's gid. */
    id: string;
    old_id: LegacyId;
    /** The number painted on the unit. */
    number: number;
    hardware_product: Named;
    system_gid: string;
    /** `id` is the system's gid. */
    system: FromServer<{ id: string; name: string }>;
    station_gid: string;
    /** Set while somebody rents the unit. */
    active_rental_id: string;
    /** The lock's Bluetooth address. */
    mac: string;
    /** The lock's id at its maker. */
    vendor_id: string;
    /** What this unit is mounted on or stands in. */
    parents: HardwareLink[];
    /** What is mounted on this unit, such as its lock. */
    children: HardwareLink[];
  },
  'id'
>;

/** A parent names its product in `hardware_product`, a child mostly in `hardware_product_name`. */
export type HardwareLink = FromServer<{
  hardware_product: Named;
  hardware_product_name: string;
  mac: string;
  vendor_id: string;
  /** Only on a parent. */
  children: HardwareLink[];
}>;

type Named = FromServer<{ name: string }>;

/** A unit in a station's list. */
export type HardwareUnit = FromServer<
  {
    /** The unit's gid. */
    id: string;
    number: number;
    /** Only `true` counts. */
    availability: boolean;
    hardware_product: Named;
    /** Names the unit if `hardware_product` has no name. */
    hardware_type: Named;
    /** 0 to 100. */
    cached_battery_percent: number;
  },
  'id'
>;

/** A unit that stands outside any station. */
export type FreeRoamHardware = FromServer<
  {
    id: string;
    lat: number;
    long: number;
    hardware_product_name: string;
    type_name: string;
    /** 0 to 100. */
    battery_percent: number;
  },
  'id'
>;

/** The unit that a scanned code belongs to. With an `error` its screen must not be opened. */
export type QrCodeResult = FromServer<{ hardware: FromServer<{ gid: string }>; error: string }>;

export type TutorialSlide = FromServer<{ image_url: string; description: string }>;
