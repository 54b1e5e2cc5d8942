/**
 * Everything that talks to locks. A return, the start of a rental and a ride share it:
 *
 * - a machine says what to do with a lock, as a pure rule: `commandLock` opens and closes,
 *   `closeRingLock` and `awaitLock` follow a rider who closes one by hand;
 * - `runLockMachine` runs it: it owns the timers and listens to the phone;
 * - a screen starts it through `useLock`, a step of a step list through `useLockStep`
 *   (src/steps/locks). Both work only while their screen is in front. The start of a rental goes on
 *   under other screens, but not while the rider works with a lock there (`useLockInHand`).
 */
export { fetchLockKeys } from './fetchLockKeys';
export { boardCall, keyCall, serverLockCall, type LockRider } from './lockCalls';
export type { LockCall } from './lockMachine';
export { LockModule } from './LockModule';
export type { LockReport } from './LockModule.types';
export { parseLockState, type LockState } from './lockState';
export { awaitLock } from './machines/awaitLock';
export { closeRingLock } from './machines/closeRingLock';
export {
  commandLock,
  severalAttempts,
  type LockFailure,
  type LockOutcome,
  type LockPlan,
} from './machines/commandLock';
export { onceBluetoothIsReady } from './onceBluetoothIsReady';
export { requestBluetoothPermission } from './requestBluetoothPermission';
export { disconnectLock, runLockMachine } from './runLockMachine';
export { useLock } from './useLock';
export { useLockInHand, watchLockInHand } from './useLockInHand';
export { useLockReport } from './useLockReport';
export { useRingAfterSleep } from './useRingAfterSleep';
