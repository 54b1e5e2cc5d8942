import type { RideLock } from '@/catalogue/endRental.types';
import { lockTraits, unlockPlan } from '@/catalogue/locks';
import { Analytics, failureDetails } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import { useLock, type LockOutcome, type LockPlan } from '@/services/locks';
import type { Rental } from '@/services/records';
import { withBluetoothHint } from '@/shell/permissions/withBluetoothHint';

import { showLockSuccess, showLockError } from './lockToasts';

type MacAddressLock = { handler: RideLock; mac: string };

/** Opens a lock by its MAC address, with a single attempt for each press. */
export function useMacUnlock({ id: rental_id }: Rental, { handler, mac }: MacAddressLock) {
  const { user } = useAuth();
  const lock = useLock();
  const { timeoutMs, ride } = lockTraits[handler];

  function unlock() {
    void Analytics.track('Unlock Hardware Tapped', { rental_id, handler });
    if (!mac) {
      showLockError('unlock', 'Missing MAC address for lock');
      return;
    }
    const plan: LockPlan = {
      ...unlockPlan(handler, mac, user),
      attemptMs: timeoutMs,
      whenDone: ride.whenDone,
    };
    lock.run(plan, { onOutcome: handleOutcome });
  }

  function handleOutcome(outcome: LockOutcome) {
    if (outcome.type === 'done') showLockSuccess('unlock');
    if (outcome.type !== 'failed') return;

    const timestamp = new Date().toISOString();
    if (outcome.why === 'noBluetooth') {
      const denied = { rental_id, handler, timestamp } as const;
      void Analytics.track('BLE Permission Denied On Mid-Rental Unlock', denied);
      showLockError(
        'unlock',
        withBluetoothHint(
          'Bluetooth permission is required. Please enable Bluetooth permissions in Settings and try again.',
        ),
      );
    } else if (outcome.why === 'refused') {
      void Analytics.track(ride.refusedEvent, { rental_id, ...failureDetails(outcome.error) });
      showLockError('unlock', 'Failed to unlock lock. Please try again.');
    } else {
      if (ride.silentEvent) {
        void Analytics.track(ride.silentEvent, { rental_id, mac_address: mac, timestamp });
      }
      showLockError('unlock', ride.silentMessage);
    }
  }

  return { unlock, isBusy: lock.isBusy };
}
