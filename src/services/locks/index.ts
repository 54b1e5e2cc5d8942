/**
 * `runLockMachine` operates a lock, step by step as one of the state machines in `machines/` says. Screens
 * call it through `useLock`, lists of steps through `useLockStep` (src/steps/locks).
 */
export { fetchLockKeys } from './fetchLockKeys';
export { boardLockCall, keyLockCall, serverLockCall, type LockRider } from './lockCalls';
export type { LockCall } from './lockMachine';
export { LockModule } from './LockModule';
export type { LockReport } from './LockModule.types';
export { parseLockState, type LockState } from './lockState';
export { awaitLockMachine } from './machines/awaitLockMachine';
export { closeRingLockMachine } from './machines/closeRingLockMachine';
export {
  commandLockMachine,
  severalAttempts,
  type LockFailure,
  type LockOutcome,
  type LockPlan,
} from './machines/commandLockMachine';
export { onceBluetoothIsReady } from './onceBluetoothIsReady';
export { requestBluetoothPermission } from './requestBluetoothPermission';
export { disconnectLock, runLockMachine } from './runLockMachine';
export { useLock } from './useLock';
export { useMarkLockInUse, watchOtherLockInUse } from './lockInUse';
export { useLockReport } from './useLockReport';
export { useRecheckRingLock } from './useRecheckRingLock';
