import { requireOptionalNativeModule } from 'expo';

import type { LockModule as Module } from './LockModule.types';

const cannot = () => Promise.reject(new Error('This build of the app cannot talk to locks.'));

/** What a build without the native lock module has instead. */
const missingModule: Module = {
  unlock: cannot,
  lock: cannot,
  connectAndGetState: cannot,
  disconnect: cannot,
  unlockOmni: cannot,
  checkOmniLockState: cannot,
  unlockNoke: cannot,
  checkNokeLockState: cannot,
  unlockVelkaro: cannot,
  addListener: () => ({ remove() {} }),
};

export const LockModule = requireOptionalNativeModule<Module>('LockModule') ?? missingModule;
