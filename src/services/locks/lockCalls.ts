import type { BluetoothKeys } from '@/services/records';
import { settings } from '@/services/settings';

import type { LockCall } from './lockMachine';

/** The rider as whom the lock module calls the server. */
export type LockRider = { phone: string; userToken: string };

export const serverLockCall = (
  command: 'unlockOmni' | 'checkOmniLockState' | 'unlockNoke' | 'checkNokeLockState',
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
): LockCall => [command, vendorId ?? '', eKey ?? '', passKey ?? '', Boolean(eKeyOptional)];
