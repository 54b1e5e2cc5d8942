import { simulatedPhone } from '@/services/phone/simulatedPhone';

import type { LockCommand, LockModule as Module } from './LockModule.types';

const command =
  (name: LockCommand) =>
  (...args: [lockId?: string, ...keys: unknown[]]) =>
    simulatedPhone.commandLock(name, ...args);

export const LockModule: Module = {
  unlock: command('unlock'),
  lock: command('lock'),
  connectAndGetState: command('connectAndGetState'),
  disconnect: command('disconnect'),
  unlockOmni: command('unlockOmni'),
  checkOmniLockState: command('checkOmniLockState'),
  unlockNoke: command('unlockNoke'),
  checkNokeLockState: command('checkNokeLockState'),
  unlockVelkaro: command('unlockVelkaro'),
  addListener: (event, listener) => ({ remove: simulatedPhone.on(event, listener) }),
};
