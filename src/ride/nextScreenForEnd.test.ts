import type { Rental } from '@/services/records';

import { nextScreenForEnd } from './nextScreenForEnd';

const now = new Date('2025-06-01T12:00:00Z');
const startedAgo = (seconds: number): Rental => ({
  id: 'R1',
  start: { time: new Date(now.getTime() - seconds * 1_000).toISOString() },
});
const memberOf = (membership_name: string) => ({ billing: { perk: { membership_name } } });

test.each([
  { ride: 'of five minutes', rental: startedAgo(300), to: 'report' },
  { ride: 'a second longer', rental: startedAgo(301), to: 'return' },
  { ride: 'that starts in the future', rental: startedAgo(-90), to: 'report' },
  {
    ride: 'of ten minutes on a phone whose clock is slow',
    rental: { ...startedAgo(-3_600), duration: 600 },
    to: 'return',
  },
  {
    ride: 'with a longer grace',
    rental: { ...startedAgo(500), system: { grace_period: 600 } },
    to: 'report',
  },
  {
    ride: 'with a grace of 0',
    rental: { ...startedAgo(200), system: { grace_period: 0 } },
    to: 'report',
  },
  {
    ride: 'of a mechanic',
    rental: { ...startedAgo(20), ...memberOf('Mechanic Crew') },
    to: 'return',
  },
  {
    ride: 'for maintenance',
    rental: { ...startedAgo(20), ...memberOf('MAINTENANCE') },
    to: 'return',
  },
  {
    ride: 'of another member',
    rental: { ...startedAgo(20), ...memberOf('Ferry Crew') },
    to: 'report',
  },
  {
    ride: 'with only the older start time',
    rental: { id: 'R1', startTime: startedAgo(20).start?.time },
    to: 'report',
  },
  { ride: 'without a start', rental: { id: 'R1' }, to: 'return' },
  {
    ride: 'with an unreadable start',
    rental: { id: 'R1', start: { time: 'yesterday' } },
    to: 'return',
  },
])('"End Rental" on a ride $ride opens the $to', ({ rental, to }) => {
  expect(nextScreenForEnd(rental, now).to).toBe(to);
});
