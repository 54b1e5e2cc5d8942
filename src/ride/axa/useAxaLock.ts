import { useEffect, useEffectEvent, useState } from 'react';

import {
  getHardwareProductToEndRentalConfig,
  getHardwareVendorIdToEndRentalConfig,
} from '@/catalogue/endRentalConfigs';
import { translate } from '@/localisation';
import { Analytics, failureDetails } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import {
  commandLock,
  fetchLockKeys,
  keyCall,
  parseLockState,
  useLock,
  useLockEvent,
  type LockOutcome,
  type LockPlan,
  type LockState,
  type LockWork,
} from '@/services/locks';
import { useProcedureClient } from '@/services/procedures';
import type { Rental } from '@/services/records';
import { rentalReports } from '@/services/rental-reports';
import { showToast } from '@/shell/toast';

import { tellDone } from '../locks/lockToasts';

type Work = 'check' | 'unlock';

const settled: LockState[] = ['locked', 'unlocked', 'locked_with_plugin_locked'];
const ATTEMPTS = 3;
const retries = {
  attempts: ATTEMPTS,
  attemptMs: 15_000,
  pauseMs: 2_000,
  totalMs: 50_000,
} satisfies Partial<LockPlan>;

const names = {
  check: {
    noBluetooth: 'Bluetooth Permission Required - Check Lock State',
    attempt: 'AXA BLE Connect Attempt Error',
    silent: 'AXA BLE Max Connect Attempts',
    outOfTime: 'AXA BLE Connect Timeout',
    refused: 'AXA BLE Check Lock State Failed',
    title: 'rental.toast.error.connectionFailed',
    message: 'rental.toast.error.unableToConnectToLock',
  },
  unlock: {
    noBluetooth: 'Bluetooth Permission Required - Unlock Hardware',
    attempt: 'AXA BLE Unlock Attempt Error',
    silent: 'AXA BLE Max Unlock Attempts',
    outOfTime: 'AXA BLE Unlock Timeout',
    refused: 'AXA BLE Unlock Failed After Retries',
    title: 'rental.toast.error.unlockFailed',
    message: 'rental.toast.error.unableToUnlock',
  },
} as const;

/** A ring lock that tells whether it is open. It is asked once, when the screen opens. */
export function useAxaLock({ id: rental_id, hardware }: Rental) {
  const { user } = useAuth();
  const client = useProcedureClient();
  const lock = useLock<LockWork>();
  const [state, setState] = useState<LockState>('unknown');
  const [withoutBluetooth, setWithoutBluetooth] = useState<Work>();
  const vendorId = getHardwareVendorIdToEndRentalConfig(hardware ?? {}) ?? '';
  const context = { hardware_id: hardware?.id, rental_id, user_id: user.metadata.id };

  useLockEvent('onLockStateChange', ({ value }) => {
    const reported = parseLockState(value);
    if (settled.includes(reported)) setState(reported);
    // Perhaps by itself, long after the start had given it up.
    if (reported === 'unlocked') void rentalReports.setLockOpened(rental_id, 'ride');
  });

  function check() {
    const plan: LockPlan = {
      ...retries,
      call: () => ['connectAndGetState', vendorId, '', '', true],
      until: settled,
      whenDone: 'disconnect',
    };
    lock.run(commandLock(plan), { onOutcome: outcome => hear('check', outcome) });
  }

  function unlock() {
    const plan: LockPlan = {
      ...retries,
      call: keys => keyCall('unlock', vendorId, keys),
      keys: 'fresh',
      until: ['unlocked'],
      whenDone: 'stayConnected',
    };
    const hardwareType = getHardwareProductToEndRentalConfig(hardware ?? {});
    lock.run(commandLock(plan), {
      fetchKeys: () => fetchLockKeys(client, { hardwareId: hardware?.id, vendorId, hardwareType }),
      onOutcome: outcome => hear('unlock', outcome),
    });
  }

  function hear(work: Work, outcome: LockOutcome) {
    if (outcome.type === 'done') {
      if (work === 'unlock') tellDone('unlock', rental_id);
      return;
    }
    if (outcome.type === 'retrying') {
      tell('info', translate('rental.toast.info.retryingConnection'), attemptText(outcome.attempt));
      return;
    }
    const { why, attempt, isLast, error } = outcome;
    const event = names[work];
    if (why === 'noBluetooth') {
      void Analytics.track(event.noBluetooth, context);
      setWithoutBluetooth(work);
      return;
    }
    if (why === 'noKeys' || why === 'refused') {
      const failure = failureDetails(error ?? 'No keys');
      if (why === 'noKeys') void Analytics.track('AXA BLE Key Error', { rental_id, ...failure });
      void Analytics.track(event.attempt, { rental_id, attempt, ...failure });
    }
    if (!isLast) return;

    const ending = why === 'outOfTime' ? 'outOfTime' : why === 'silent' ? 'silent' : 'refused';
    void Analytics.track(event[ending], { rental_id, timestamp: new Date().toISOString() });
    if (why === 'outOfTime') {
      tell(
        'error',
        translate('rental.toast.error.bluetoothConnectionFailed'),
        translate('rental.toast.error.unableToCompleteAfterAttempts'),
      );
    } else if (why === 'noKeys') {
      const reason = error instanceof Error ? error.message : translate(event.message);
      tell('error', translate('rental.toast.error.failedToGetUnlockKey'), reason);
    } else {
      tell('error', translate(event.title), translate(event.message));
    }
  }

  const checkOnce = useEffectEvent(check);
  useEffect(() => {
    if (vendorId) checkOnce();
  }, [vendorId]);

  return {
    isOpen: state === 'unlocked',
    isBusy: lock.state?.phase === 'working',
    unlock,
    /** For `BluetoothPermissionModal`. */
    bluetooth: {
      visible: withoutBluetooth !== undefined,
      onDismiss: () => setWithoutBluetooth(undefined),
      onAllowed: withoutBluetooth === 'unlock' ? unlock : check,
      context,
    },
  };
}

const attemptText = (current: number) =>
  translate('rental.toast.info.attemptCount', { current, max: ATTEMPTS });

function tell(type: 'info' | 'error', title: string, message: string) {
  showToast({ type, title, message, position: 'top', topOffset: 75 });
}
