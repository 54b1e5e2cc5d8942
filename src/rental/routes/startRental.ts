import { type BleHandler, bleHandlers } from '@/catalogue/lock.types';
import { flag, typedRoute, number, oneOf, requiredText, text } from '@/services/routes/typedRoute';

/** What the rider chose on a unit's screen, and what the phone needs to open the unit's lock. */
export type StartRentalParams = {
  user_id?: string;
  hardware_id: string;
  hardware_old_id?: string;
  /** The phone's position. Missing if the unit's system does not require it. */
  latitude?: number;
  longitude?: number;
  /** The unit's type: a key of `startRentalConfigs`, not the product's own name. */
  hardware_product_name: string;
  hardware_number?: string;
  coupon_id?: string;
  membership_id?: string;
  /** The rider bought the membership when pressing "Rent" for this unit. */
  has_joined?: boolean;
  payment_method_id?: string;
  /** The system's gid. */
  system_id?: string;
  rate_id?: string;
  /** The instant by which the rider returns the unit, in ISO 8601. */
  end_by?: string;
  eKey?: string;
  passKey?: string;
  eKeyOptional?: boolean;
  vendorId?: string;
  macAddress?: string;
  /** Missing for units that the server unlocks, and for Noke padlocks. */
  bleHandler?: BleHandler;
};

export const startRentalRoute = typedRoute<StartRentalParams>('/startRental', {
  user_id: text,
  hardware_id: requiredText,
  hardware_old_id: text,
  latitude: number,
  longitude: number,
  hardware_product_name: requiredText,
  hardware_number: text,
  coupon_id: text,
  membership_id: text,
  has_joined: flag,
  payment_method_id: text,
  system_id: text,
  rate_id: text,
  end_by: text,
  eKey: text,
  passKey: text,
  eKeyOptional: flag,
  vendorId: text,
  macAddress: text,
  bleHandler: oneOf(bleHandlers),
});
