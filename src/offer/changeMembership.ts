import { useSyncExternalStore } from 'react';

/** The newest change of each membership that is not over yet, by the membership's id. */
const changes = new Map<string, Promise<unknown>>();
const screens = new Set<() => void>();

/**
 * Joins, pays for, renews or cancels a membership: one change at a time, whichever screen asks. Who
 * leaves a payment under way and comes back would pay twice. What comes second starts when the first
 * is over, and meets a server that knows of it.
 */
export async function changeMembership<Result>(
  membershipId: string,
  change: () => Promise<Result>,
): Promise<Result> {
  const before = changes.get(membershipId) ?? Promise.resolve();
  const own = before.then(change, change);
  changes.set(membershipId, own);
  tellScreens();
  try {
    return await own;
  } finally {
    if (changes.get(membershipId) === own) changes.delete(membershipId);
    tellScreens();
  }
}

/** Also true while a screen that the rider has left is changing it. */
export function useIsMembershipChanging(membershipId: string) {
  return useSyncExternalStore(listen, () => changes.has(membershipId));
}

function listen(redraw: () => void) {
  screens.add(redraw);
  return () => void screens.delete(redraw);
}

function tellScreens() {
  for (const redraw of screens) redraw();
}
