import type { MacAddressLock } from '@/catalogue/lock.types';
import { Analytics, failureDetails } from '@/services/analytics';
import type { LockFailure } from '@/services/locks';

type FailureProperties = {
  rental_id: string;
  mac_address: string;
  platform: string;
  timestamp: string;
};

export function trackUnlockFailure(
  kind: MacAddressLock,
  { why, error }: LockFailure,
  ids: Pick<FailureProperties, 'rental_id' | 'mac_address'>,
) {
  const timestamp = new Date().toISOString();
  // The platform is always "android", even on iPhones.
  failureTrackers[kind][why]?.({ ...ids, platform: 'android', timestamp }, error);
}

/** Reasons without a function are not tracked here. For boards, `startLockStep` tracks "noBluetooth". */
const failureTrackers: Record<
  MacAddressLock,
  Partial<Record<LockFailure['why'], (properties: FailureProperties, error: unknown) => unknown>>
> = {
  velkaro: {
    refused: ({ rental_id }, error) =>
      Analytics.track('Velkaro Controller Unlock Error', { rental_id, ...failureDetails(error) }),
    notFound: ({ rental_id, platform, timestamp }) =>
      Analytics.track('Velkaro BLE Scan Timeout', {
        rental_id,
        step_id: 'swingLock',
        platform,
        timestamp,
      }),
    silent: properties => Analytics.track('Velkaro BLE Unlock Timeout', properties),
  },
  omni: {
    noBluetooth: ({ rental_id, timestamp }) =>
      Analytics.track('BLE Permission Denied On End-Rental Omni Unlock', {
        rental_id,
        timestamp,
      }),
    refused: ({ rental_id }, error) =>
      Analytics.track('Omni Unlock Error (end rental)', { rental_id, ...failureDetails(error) }),
    notFound: ({ rental_id, timestamp }) =>
      Analytics.track('Omni BLE Native Unlock Timeout (end rental)', { rental_id, timestamp }),
    silent: properties => Analytics.track('Omni BLE Unlock Timeout (end rental)', properties),
  },
  noke: {
    refused: ({ rental_id }, error) =>
      Analytics.track('Noke Unlock Error', { rental_id, ...failureDetails(error) }),
  },
};
