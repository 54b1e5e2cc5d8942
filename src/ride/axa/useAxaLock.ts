import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import {
  getHardwareProductToEndRentalConfig,
  getHardwareVendorIdToEndRentalConfig,
} from '@/catalogue/endRentalConfigs';
import { translate } from '@/localisation';
import { showOutcomeToast } from '@/rental/showOutcomeToast';
import { Analytics, failureDetails } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import {
  disconnectLock,
  fetchLockKeys,
  keyLockCall,
  severalAttempts,
  useLock,
  useLockReport,
  useRecheckRingLock,
  type LockOutcome,
  type LockPlan,
  type LockState,
} from '@/services/locks';
import { useProcedureClient } from '@/services/procedures';
import type { Rental } from '@/services/records';
import { announce } from '@/shell/platform/announce';
import { showErrorToast } from '@/shell/toast';

type Command = 'check' | 'unlock';
type FailedOutcome = Extract<LockOutcome, { type: 'failed' }>;

/** Without "locking" and "unlocking", during which the lock still moves. */
const finalStates: LockState[] = ['locked', 'unlocked', 'locked_with_plugin_locked'];

/** How long presses on "Unlock Bike" are ignored after the rider has closed the lock by hand. */
const LATE_PRESS_MS = 500;

const events = {
  check: {
    noBluetooth: 'Bluetooth Permission Required - Check Lock State',
    attemptFailed: 'AXA BLE Connect Attempt Error',
    silent: 'AXA BLE Max Connect Attempts',
    outOfTime: 'AXA BLE Connect Timeout',
    refused: 'AXA BLE Check Lock State Failed',
  },
  unlock: {
    noBluetooth: 'Bluetooth Permission Required - Unlock Hardware',
    attemptFailed: 'AXA BLE Unlock Attempt Error',
    silent: 'AXA BLE Max Unlock Attempts',
    outOfTime: 'AXA BLE Unlock Timeout',
    refused: 'AXA BLE Unlock Failed After Retries',
  },
} as const;

/** Reads whether the bike's AXA lock is open, and lets the rider unlock it. */
export function useAxaLock({ id: rental_id, hardware }: Rental) {
  const { user } = useAuth();
  const client = useProcedureClient();
  const isFocused = useIsFocused();
  const lock = useLock();
  const [lockState, setLockState] = useState<LockState>('unknown');
  /** The command that waits until Bluetooth is allowed and switched on. */
  const [blockedCommand, setBlockedCommand] = useState<Command>();
  const vendorId = getHardwareVendorIdToEndRentalConfig(hardware ?? {}) ?? '';
  const context = { hardware_id: hardware?.id, rental_id, user_id: user.metadata.id };
  const isOpen = lockState === 'unlocked';
  const closedByHandAt = useRef(-Infinity);

  useLockReport(isFocused, reported => {
    if (isOpen && reported !== 'unlocked') closedByHandAt.current = performance.now();
    const isFinal = finalStates.includes(reported);
    // While a command runs, its plan decides whether the lock is disconnected.
    if (isFinal && reported !== lockState && !lock.isBusy) void disconnectLock();
    setLockState(isFinal ? reported : 'unknown');
  });
  // The rider may close an open lock by hand while the phone sleeps, which the app does not hear.
  useRecheckRingLock(isFocused && isOpen, vendorId);

  function checkState() {
    const plan: LockPlan = {
      ...severalAttempts,
      call: () => ['connectAndGetState', vendorId, '', '', true],
      until: finalStates,
      whenDone: 'disconnect',
    };
    lock.run(plan, { onOutcome: outcome => handleOutcome('check', outcome) });
  }

  function unlock() {
    // "Lock Bike" has just turned into "Unlock Bike", perhaps under the rider's finger.
    if (performance.now() < closedByHandAt.current + LATE_PRESS_MS) return;

    const plan: LockPlan = {
      ...severalAttempts,
      call: keys => keyLockCall('unlock', vendorId, keys),
      keys: 'fresh',
      until: ['unlocked'],
      whenDone: 'stayConnected',
    };
    const hardwareType = getHardwareProductToEndRentalConfig(hardware ?? {});
    lock.run(plan, {
      fetchKeys: () => fetchLockKeys(client, { hardwareId: hardware?.id, vendorId, hardwareType }),
      onOutcome: outcome => handleOutcome('unlock', outcome),
    });
  }

  function handleOutcome(command: Command, outcome: LockOutcome) {
    if (outcome.type === 'retrying') return showOutcomeToast(outcome);
    if (outcome.type === 'failed') return handleFailure(command, outcome);
    // Only for screen readers. Everybody else sees that the button now offers to lock.
    if (command === 'unlock') announce(translate('rental.toast.success.hardwareUnlocked'));
  }

  function handleFailure(command: Command, outcome: FailedOutcome) {
    if (outcome.why === 'noBluetooth') {
      void Analytics.track(events[command].noBluetooth, context);
      setBlockedCommand(command);
      return;
    }
    trackFailure(rental_id, command, outcome);
    showFailure(command, outcome);
  }

  const checkIfUnknown = useEffectEvent(() => {
    if (lockState === 'unknown') checkState();
  });
  useEffect(() => {
    if (vendorId && isFocused) checkIfUnknown();
  }, [vendorId, isFocused]);

  return {
    isOpen,
    isBusy: lock.isBusy,
    unlock,
    /** For `BluetoothPermissionModal`. */
    bluetooth: {
      visible: isFocused && blockedCommand !== undefined,
      onDismiss: () => setBlockedCommand(undefined),
      onAllowed: blockedCommand === 'unlock' ? unlock : checkState,
      context,
    },
  };
}

function trackFailure(rental_id: string, command: Command, outcome: FailedOutcome) {
  const { why, attempt, isLast, error } = outcome;
  const event = events[command];
  const failure = { rental_id, ...failureDetails(error ?? 'No keys') };
  if (why === 'noKeys') void Analytics.track('AXA BLE Key Error', failure);
  if (why === 'noKeys' || why === 'refused') {
    void Analytics.track(event.attemptFailed, { ...failure, attempt });
  }
  if (!isLast) return;
  const reason = why === 'silent' || why === 'outOfTime' ? why : 'refused';
  void Analytics.track(event[reason], { rental_id, timestamp: new Date().toISOString() });
}

function showFailure(command: Command, outcome: FailedOutcome) {
  const { why, error } = outcome;
  if (why === 'noKeys') {
    showErrorToast(error, translate('rental.toast.error.failedToGetUnlockKey'));
  }
  if (command === 'unlock') {
    showOutcomeToast(outcome);
  } else if (why === 'silent' || why === 'outOfTime') {
    showOutcomeToast(outcome, {
      title: translate('rental.toast.error.connectionFailed'),
      message: translate('rental.toast.error.unableToConnectToLock'),
    });
  }
}
