import type { BluetoothKeys } from '@/services/records';
import { settings } from '@/services/settings';

import type { LockCall } from './lockMachine';

/** The lock module talks to the server itself, as this rider. */
export type LockRider = { phone: string; userToken: string };

type ServerLockCommand = 'unlockOmni' | 'checkOmniLockState' | 'unlockNoke' | 'checkNokeLockState';

/** Omni locks and padlocks. */
export const serverLockCall = (
  command: ServerLockCommand,
  mac: string,
  { phone, userToken }: LockRider,
): LockCall => [command, mac, phone, userToken, settings.REST_B.baseUrlV7];

/** Whatever hangs on a controller board. */
export const boardCall = (mac: string, { phone, userToken }: LockRider): LockCall => [
  'unlockVelkaro',
  mac,
  phone,
  userToken,
];

/** Locks that move only with keys. */
export const keyCall = (
  command: 'unlock' | 'lock',
  vendorId: string | null | undefined,
  { eKey, passKey, eKeyOptional }: BluetoothKeys,
): LockCall => [command, vendorId ?? '', eKey ?? '', passKey ?? '', eKeyOptional ?? false];
