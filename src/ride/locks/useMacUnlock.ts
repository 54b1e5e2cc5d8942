import { Analytics, failureDetails } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import {
  boardCall,
  commandLock,
  serverLockCall,
  useLock,
  type LockOutcome,
  type LockPlan,
  type LockWork,
} from '@/services/locks';
import type { Rental } from '@/services/records';

import { tellDone, tellFailed } from './lockToasts';

type LockWithMac = 'omni' | 'board';

const plans = {
  omni: { attemptMs: 60_000, whenDone: 'disconnect' },
  board: { attemptMs: 45_000, whenDone: 'stayConnected' },
} as const satisfies Record<LockWithMac, Partial<LockPlan>>;

const silentTexts = {
  omni: 'Omni lock timed out. Please try again.',
  board: 'Lock not found. Please make sure you are near the lock and try again.',
};

/** Opens an Omni lock, or what hangs on a controller board, with one command for each press. */
export function useMacUnlock({ id: rental_id }: Rental, by: LockWithMac, mac: string) {
  const { user } = useAuth();
  const lock = useLock<LockWork>();
  const handler = by === 'omni' ? 'omni' : 'velkaro';

  function unlock() {
    void Analytics.track('Unlock Hardware Tapped', { rental_id, handler });
    if (!mac) {
      tellFailed('unlock', 'Missing MAC address for lock');
      return;
    }
    const call = () =>
      by === 'omni' ? serverLockCall('unlockOmni', mac, user) : boardCall(mac, user);
    const plan: LockPlan = { call, until: ['unlocked'], ...plans[by] };
    lock.run(commandLock(plan), { onOutcome: tell });
  }

  function tell(outcome: LockOutcome) {
    if (outcome.type === 'done') tellDone('unlock');
    if (outcome.type !== 'failed') return;

    const timestamp = new Date().toISOString();
    if (outcome.why === 'noBluetooth') {
      const denied = { rental_id, handler, timestamp } as const;
      void Analytics.track('BLE Permission Denied On Mid-Rental Unlock', denied);
      tellFailed(
        'unlock',
        'Bluetooth permission is required. Please enable Bluetooth permissions in Settings and try again.',
      );
    } else if (outcome.why === 'refused') {
      const event = by === 'omni' ? 'Omni Unlock Error' : 'Velkaro Unlock Error';
      void Analytics.track(event, { rental_id, ...failureDetails(outcome.error) });
      tellFailed('unlock', 'Failed to unlock lock. Please try again.');
    } else {
      if (by === 'board') {
        const details = { rental_id, mac_address: mac, timestamp };
        void Analytics.track('Velkaro Mid-Rental Unlock Timeout', details);
      }
      tellFailed('unlock', silentTexts[by]);
    }
  }

  return { unlock, isBusy: lock.state?.phase === 'working' };
}
