import { useSyncExternalStore } from 'react';

/** The latest unfinished change of each membership, by the membership's id. */
const changes = new Map<string, Promise<unknown>>();
const listeners = new Set<() => void>();

/**
 * Runs a change of a membership, such as joining, paying or cancelling, after any earlier one has
 * finished. Otherwise, riders who leave during a payment and come back could pay twice.
 */
export async function changeMembership<Result>(
  membershipId: string,
  change: () => Promise<Result>,
): Promise<Result> {
  const previous = changes.get(membershipId) ?? Promise.resolve();
  const current = previous.then(change, change);
  changes.set(membershipId, current);
  notifyListeners();
  try {
    return await current;
  } finally {
    if (changes.get(membershipId) === current) changes.delete(membershipId);
    notifyListeners();
  }
}

/** True also for a change that was started on a screen that the rider has left. */
export function useIsMembershipChanging(membershipId: string) {
  return useSyncExternalStore(subscribe, () => changes.has(membershipId));
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function notifyListeners() {
  for (const listener of listeners) listener();
}
