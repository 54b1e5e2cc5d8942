import type { LockCommand, LockModuleEvent } from '@/services/locks/LockModule.types';

/** How a lock reacts to a command. "silent" reports nothing at all, not even a timeout. */
export type LockReaction = 'good' | 'silent' | 'refused' | 'timeout' | SimulatedReport[];

type SimulatedReport = {
  /** The time between the command and this report. */
  afterMs: number;
  value: string;
  event?: LockModuleEvent;
};

/** The sandbox has a few bad locks, whose ids end with how they fail. */
export function reactionOfLock(lockId: string, earlierCommands: number): LockReaction {
  if (lockId.endsWith('-silent')) return 'silent';
  if (lockId.endsWith('-reject')) return 'refused';
  if (lockId.endsWith('-timeout')) return 'timeout';
  if (lockId.endsWith('-third') && earlierCommands < 2) return 'silent';
  return 'good';
}

export function reportsFor(
  reaction: LockReaction,
  command: LockCommand,
  lockId: string,
  lastState = 'locked',
): SimulatedReport[] {
  if (Array.isArray(reaction)) return reaction;
  if (reaction === 'timeout') return [{ afterMs: 3_000, value: '', event: 'onBleTimeout' }];
  if (reaction !== 'good') return [];

  switch (command) {
    case 'unlock':
    case 'unlockOmni':
    case 'unlockVelkaro':
      return [{ afterMs: 800, value: 'unlocked' }];
    case 'unlockNoke':
      return [{ afterMs: 800, value: 'Noke Unlocked' }];
    case 'lock':
      return [
        { afterMs: 800, value: 'locking' },
        { afterMs: 2_000, value: 'locked' },
        // Locks with a cable report separately that the rider has plugged it in.
        ...(lockId.endsWith('-cable')
          ? [{ afterMs: 4_000, value: 'locked_with_plugin_locked' }]
          : []),
      ];
    case 'connectAndGetState':
      return [{ afterMs: 500, value: lastState }];
    // Always locked: the app asks only while it waits for the rider to close the lock.
    case 'checkOmniLockState':
      return [{ afterMs: 500, value: 'Lock is locked' }];
    case 'checkNokeLockState':
      return [{ afterMs: 500, value: 'Noke Locked' }];
    case 'disconnect':
      return [];
  }
}
