import type { BluetoothKeys } from '@/services/records';
import { settings } from '@/services/settings';

import type { LockCall } from './lockMachine';

/** The rider as whom the lock module itself calls the server. */
export type LockRider = { phone: string; userToken: string };

type ServerLockCommand = 'unlockOmni' | 'checkOmniLockState' | 'unlockNoke' | 'checkNokeLockState';

/** For Omni and Noke locks. */
export const serverLockCall = (
  command: ServerLockCommand,
  mac: string,
  { phone, userToken }: LockRider,
): LockCall => [command, mac, phone, userToken, settings.REST_B.baseUrlV7];

/** For locks of a controller board, such as lockers. */
export const boardLockCall = (mac: string, { phone, userToken }: LockRider): LockCall => [
  'unlockVelkaro',
  mac,
  phone,
  userToken,
];

/** For ring locks, which need keys. */
export const keyLockCall = (
  command: 'unlock' | 'lock',
  vendorId: string | null | undefined,
  { eKey, passKey, eKeyOptional }: BluetoothKeys,
): LockCall => [command, vendorId ?? '', eKey ?? '', passKey ?? '', eKeyOptional ?? false];
