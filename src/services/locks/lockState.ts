const states = [
  'locked_with_plugin_locked',
  'unlocked',
  'locked',
  'unlocking',
  // The bolt moves, or the lock waits for the rider to push it home.
  'locking',
] as const;

export type LockState = (typeof states)[number] | 'unknown';

/** Locks word their reports differently: "Lock is locked", "Noke Unlocked". */
export function parseLockState(report: string | null | undefined): LockState {
  const text = report?.toLowerCase() ?? '';
  // In this order, since "unlocked" holds "locked".
  return states.find(state => text.includes(state)) ?? 'unknown';
}
