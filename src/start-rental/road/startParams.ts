import type { EndByRule } from '@/catalogue/startRental.types';
import {
  getHardwareMacAddressToUse,
  getHardwareProductToStartRentalConfig,
  getHardwareVendorIdToStartRentalConfig,
  getStartRentalConfigByHardware,
} from '@/catalogue/startRentalConfigs';
import { needsCard } from '@/offer/needsCard';
import type { StartRentalParams } from '@/rental/routes';
import { todayAt } from '@/services/format';
import type { RentalSystem } from '@/services/records';

import { chosenReturn } from '../return-time/returnTime';
import type { Trip } from './trip';

const HOUR_MS = 3_600_000;
const LONGEST_DEFAULT_HOURS = 24;

/** What the start of the rental is told. */
export function startParams(trip: Trip, now: Date): StartRentalParams {
  const { rider, unit, system, card, keys, position } = trip;
  const config = getStartRentalConfigByHardware(unit);

  return {
    user_id: rider.metadata.id ?? undefined,
    hardware_id: unit.id,
    hardware_old_id: unit.old_id?.toString(),
    hardware_number: unit.number?.toString(),
    hardware_product_name: getHardwareProductToStartRentalConfig(unit),
    system_id: unit.system_gid ?? undefined,
    latitude: position?.latitude,
    longitude: position?.longitude,
    coupon_id: trip.voucherId,
    membership_id: trip.membershipId,
    payment_method_id: needsCard(system) ? card?.id : undefined,
    rate_id: trip.rateId,
    end_by: (
      chosenReturn(trip, now) ?? defaultReturnTime(config.endBy, system, now)
    )?.toISOString(),
    eKey: keys?.eKey ?? undefined,
    passKey: keys?.passKey ?? undefined,
    eKeyOptional: keys?.eKeyOptional ?? false,
    vendorId: getHardwareVendorIdToStartRentalConfig(unit) ?? undefined,
    macAddress: getHardwareMacAddressToUse(unit),
    bleHandler: config.unlockingProcess.bleHandler,
  };
}

/** Some hours from now, or closing time where the hours run over midnight UTC and end before. */
export function defaultReturnTime(
  rule: EndByRule | undefined,
  { operating_hours, open_time, close_time }: RentalSystem,
  now: Date,
) {
  const hours = rule?.enabled ? rule.defaultDurationHours : 0;
  if (hours <= 0 || hours > LONGEST_DEFAULT_HOURS) return undefined;

  const inHours = new Date(now.getTime() + hours * HOUR_MS);
  if (!rule?.useOperatingHours || !operating_hours) return inHours;

  const closing = todayAt(close_time ?? 0, now);
  const isClosedThen = inHours > closing && inHours < todayAt(open_time ?? 0, now);
  return isClosedThen && closing > now ? closing : inHours;
}
