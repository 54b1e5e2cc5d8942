import type { Rental } from '@/services/records';

const DEFAULT_GRACE_SECONDS = 300;

export type NextScreen =
  | { to: 'return'; startIsUnreadable?: true }
  | { to: 'report'; seconds: number; graceSeconds: number };

export const startTimeOf = ({ start, startTime }: Rental) => start?.time || startTime;

/** Riders who end a rental within the grace period first report what was wrong, but mechanics need not. */
export function nextScreenForEnd(rental: Rental, now: Date): NextScreen {
  const secondsByPhone = Math.floor(
    (now.getTime() - Date.parse(startTimeOf(rental) ?? '')) / 1_000,
  );
  if (Number.isNaN(secondsByPhone)) return { to: 'return', startIsUnreadable: true };
  // Take the larger number: the phone's clock may be slow, and the server's `duration` outdated.
  const seconds = Math.max(secondsByPhone, rental.duration ?? 0);

  const graceSeconds = rental.system?.grace_period || DEFAULT_GRACE_SECONDS;
  const isMechanic = /mechanic|maintenance/i.test(rental.billing?.perk?.membership_name ?? '');
  return isMechanic || seconds > graceSeconds
    ? { to: 'return' }
    : { to: 'report', seconds, graceSeconds };
}
