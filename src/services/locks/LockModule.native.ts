import { requireOptionalNativeModule } from 'expo';

import type { LockModule as Module } from './LockModule.types';

const refuse = () => Promise.reject(new Error('This build of the app cannot talk to locks.'));

/** For builds without the native module. */
const missingModule: Module = {
  unlock: refuse,
  lock: refuse,
  connectAndGetState: refuse,
  disconnect: refuse,
  unlockOmni: refuse,
  checkOmniLockState: refuse,
  unlockNoke: refuse,
  checkNokeLockState: refuse,
  unlockVelkaro: refuse,
  addListener: () => ({ remove() {} }),
};

export const LockModule = requireOptionalNativeModule<Module>('LockModule') ?? missingModule;
