// In the order in which they are searched for: "unlocked" contains "locked".
const states = [
  'locked_with_plugin_locked',
  'unlocked',
  'locked',
  'unlocking',
  // The bolt moves, or the lock waits for the rider to push the lever.
  'locking',
] as const;

export type LockState = (typeof states)[number] | 'unknown';

/** Finds the state in a lock's report, such as "Lock is locked" or "Noke Unlocked". */
export function parseLockState(report: string | null | undefined): LockState {
  const text = report?.toLowerCase() ?? '';
  return states.find(state => text.includes(state)) ?? 'unknown';
}
