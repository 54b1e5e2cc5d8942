import type { Rental } from '@/services/records';

/** Where a system sets no time of its own. */
const DEFAULT_GRACE_SECONDS = 300;

type NextScreen =
  | { to: 'return'; startIsUnreadable?: true }
  | { to: 'report'; seconds: number; graceSeconds: number };

export const startTextOf = ({ start, startTime }: Rental) => start?.time || startTime;

/** A ride that ends within the system's grace period is asked what was wrong. Mechanics are not. */
export function judgeEnd(rental: Rental, now: Date): NextScreen {
  const secondsHere = Math.floor((now.getTime() - Date.parse(startTextOf(rental) ?? '')) / 1_000);
  if (Number.isNaN(secondsHere)) return { to: 'return', startIsUnreadable: true };
  // The server's count stands still since it was asked, and the phone's clock may be slow.
  const seconds = Math.max(secondsHere, rental.duration ?? 0);

  const graceSeconds = rental.system?.grace_period || DEFAULT_GRACE_SECONDS;
  const isMechanic = /mechanic|maintenance/i.test(rental.billing?.perk?.membership_name ?? '');
  return isMechanic || seconds > graceSeconds
    ? { to: 'return' }
    : { to: 'report', seconds, graceSeconds };
}
