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

import { chosenReturnTime } from '../return-time/returnTime';
import type { RentalDraft } from './rentalDraft.types';

const HOUR_MS = 3_600_000;
const MAX_DURATION_HOURS = 24;

/** The route parameters that the start screen opens with. */
export function toStartRentalParams(draft: RentalDraft, now: Date): StartRentalParams {
  const { rider, unit, system, card, lockKeys, position } = draft;
  const config = getStartRentalConfigByHardware(unit);
  const returnAt = chosenReturnTime(draft, now) ?? defaultReturnTime(config.endBy, system, now);

  return {
    user_id: rider.metadata.id ?? undefined,
    hardware_id: unit.id,
    hardware_old_id: unit.old_id?.toString(),
    hardware_number: unit.number?.toString(),
    hardware_product_name: getHardwareProductToStartRentalConfig(unit),
    system_id: unit.system_gid ?? undefined,
    latitude: position?.latitude,
    longitude: position?.longitude,
    coupon_id: draft.voucherId,
    membership_id: draft.membershipId,
    payment_method_id: needsCard(system) ? card?.id : undefined,
    rate_id: draft.rateId,
    end_by: returnAt?.toISOString(),
    eKey: lockKeys?.eKey ?? undefined,
    passKey: lockKeys?.passKey ?? undefined,
    eKeyOptional: lockKeys?.eKeyOptional ?? false,
    vendorId: getHardwareVendorIdToStartRentalConfig(unit) ?? undefined,
    macAddress: getHardwareMacAddressToUse(unit),
    bleHandler: config.unlockingProcess.bleHandler,
  };
}

/**
 * When the unit is due back unless the rider chooses a time: after the product's default duration, or at
 * closing time if the system is closed by then. Closing times before midnight UTC are ignored.
 */
export function defaultReturnTime(
  rule: EndByRule | undefined,
  { operating_hours, open_time, close_time }: RentalSystem,
  now: Date,
) {
  const hours = rule?.enabled ? rule.defaultDurationHours : 0;
  if (hours <= 0 || hours > MAX_DURATION_HOURS) return undefined;

  const afterDuration = new Date(now.getTime() + hours * HOUR_MS);
  if (!rule?.useOperatingHours || !operating_hours) return afterDuration;

  const closing = todayAt(close_time ?? 0, now);
  const isClosedThen = afterDuration > closing && afterDuration < todayAt(open_time ?? 0, now);
  return isClosedThen && closing > now ? closing : afterDuration;
}
