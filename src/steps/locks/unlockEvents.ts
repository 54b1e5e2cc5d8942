import { Analytics, failureDetails } from '@/services/analytics';
import type { LockFailure } from '@/services/locks';

export type UnlockStepId = 'unlockOmniPadlock' | 'padlock' | 'swingLock';

type Facts = {
  rental_id: string;
  mac_address: string;
  platform: string;
  timestamp: string;
};
type Track = (facts: Facts, error: unknown) => unknown;

/** What is measured when a lock does not open, by step and reason. */
export const unlockFailureEvents: Record<
  UnlockStepId,
  Partial<Record<LockFailure['why'], Track>>
> = {
  unlockOmniPadlock: {
    noBluetooth: ({ rental_id, timestamp }) =>
      Analytics.track('BLE Permission Denied On End-Rental Omni Unlock', { rental_id, timestamp }),
    refused: ({ rental_id }, error) =>
      Analytics.track('Omni Unlock Error (end rental)', { rental_id, ...failureDetails(error) }),
    notFound: ({ rental_id, timestamp }) =>
      Analytics.track('Omni BLE Native Unlock Timeout (end rental)', { rental_id, timestamp }),
    silent: facts => Analytics.track('Omni BLE Unlock Timeout (end rental)', facts),
  },
  padlock: {
    refused: ({ rental_id }, error) =>
      Analytics.track('Noke Unlock Error', { rental_id, ...failureDetails(error) }),
  },
  swingLock: {
    refused: ({ rental_id }, error) =>
      Analytics.track('Velkaro Controller Unlock Error', { rental_id, ...failureDetails(error) }),
    notFound: ({ rental_id, platform, timestamp }) =>
      Analytics.track('Velkaro BLE Scan Timeout', {
        rental_id,
        step_id: 'swingLock',
        platform,
        timestamp,
      }),
    silent: facts => Analytics.track('Velkaro BLE Unlock Timeout', facts),
  },
};
