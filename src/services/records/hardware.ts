import type { LegacyId, Sent } from './sent';

/** One rentable unit. */
export type Hardware = Sent<
  {
    /** The unit's gid. */
    id: string;
    old_id: LegacyId;
    /** The number painted on the unit. */
    number: number;
    hardware_product: Named;
    system_gid: string;
    /** `id` is the system's gid. */
    system: Sent<{ id: string; name: string }>;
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
export type HardwareLink = Sent<{
  hardware_product: Named;
  hardware_product_name: string;
  mac: string;
  vendor_id: string;
  /** Only on a parent. */
  children: HardwareLink[];
}>;

type Named = Sent<{ name: string }>;

/** A unit in a station's list. */
export type HardwareUnit = Sent<
  {
    /** The unit's gid. */
    id: string;
    number: number;
    /** Only `true` counts. */
    availability: boolean;
    hardware_product: Named;
    /** Names the unit where its product has no name. */
    hardware_type: Named;
    /** 0 to 100. */
    cached_battery_percent: number;
  },
  'id'
>;

/** A unit that stands free on the map. */
export type FreeRoamHardware = Sent<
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

/** What a scanned code leads to. With an `error` the unit must not be opened. */
export type QrCodeResult = Sent<{ hardware: Sent<{ gid: string }>; error: string }>;

export type TutorialSlide = Sent<{ image_url: string; description: string }>;
