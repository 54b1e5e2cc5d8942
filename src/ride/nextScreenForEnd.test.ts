import type { Rental } from '@/services/records';

import { nextScreenForEnd } from './nextScreenForEnd';

const now = new Date('2025-06-01T12:00:00Z');
const startedAgo = (seconds: number, details: Partial<Rental> = {}): Rental => ({
  id: 'R1',
  start: { time: new Date(now.getTime() - seconds * 1_000).toISOString() },
  ...details,
});
const memberOf = (membership_name: string) => ({ billing: { perk: { membership_name } } });

test.each<[string, Rental, 'report' | 'return']>([
  ['of five minutes', startedAgo(300), 'report'],
  ['that is a second longer', startedAgo(301), 'return'],
  ['that starts in the future', startedAgo(-90), 'report'],
  ['of ten minutes on a phone with a slow clock', startedAgo(-3_600, { duration: 600 }), 'return'],
  ['within a longer grace period', startedAgo(500, { system: { grace_period: 600 } }), 'report'],
  ['with a grace period of 0', startedAgo(200, { system: { grace_period: 0 } }), 'report'],
  ['of a mechanic', startedAgo(20, memberOf('Mechanic Crew')), 'return'],
  ['for maintenance', startedAgo(20, memberOf('MAINTENANCE')), 'return'],
  ['of another member', startedAgo(20, memberOf('Ferry Crew')), 'report'],
  ['with only the older start time', { id: 'R1', startTime: startedAgo(20).start?.time }, 'report'],
  ['without a start time', { id: 'R1' }, 'return'],
  ['with an unreadable start time', { id: 'R1', start: { time: 'yesterday' } }, 'return'],
])('"End Rental" on a ride %s opens the %s', (_ride, rental, screen) => {
  expect(nextScreenForEnd(rental, now).to).toBe(screen);
});
