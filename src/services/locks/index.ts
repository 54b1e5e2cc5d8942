export { LockModule } from './LockModule';
export type { LockCommand, LockEvent, LockReport } from './LockModule.types';
export { useLockEvent } from './useLockEvent';
