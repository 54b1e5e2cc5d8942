import type { Perk, UserMembership } from '@/services/records';
import { settings } from '@/services/settings';

import { generatePerksDescription } from './generatePerksDescription';
import { groupMemberships } from './groupMemberships';

const byEmail = { id: 'M', auth_type: 'email' } as const;
const anInstant = '2026-01-01T00:00:00Z';
const inAges = '9000-01-01T00:00:00Z';

test.each<{ record: Partial<UserMembership>; listedAs: string }>([
  { record: { membership: byEmail }, listedAs: 'pending' },
  { record: { membership: byEmail, active: true }, listedAs: 'pending' },
  { record: { membership: byEmail, active: true, approved_on: anInstant }, listedAs: 'active' },
  { record: { membership: byEmail, rejected_on: anInstant }, listedAs: 'neither' },
  { record: { membership: { id: 'M', auth_type: 'admin' } }, listedAs: 'neither' },
  { record: { active: true }, listedAs: 'active' },
  { record: { active: true, canceled_on: anInstant }, listedAs: 'neither' },
  { record: { active: true, canceled_on: anInstant, expires_on: inAges }, listedAs: 'active' },
  { record: { active: true, expired: true }, listedAs: 'neither' },
])('the record $record is listed as $listedAs', ({ record, listedAs }) => {
  const lists = Object.entries(groupMemberships([{ id: 'UM', ...record }]));
  const names = lists.filter(([, records]) => records.length).map(([name]) => name);
  expect(names.join(' and ') || 'neither').toBe(listedAs);
});

const bikes = 'Bike Share';
test.each<{ perks: Perk[]; text: string }>([
  { perks: [], text: '' },
  { perks: [{ archived_on: anInstant, discount: 10 }], text: '' },
  { perks: [{}], text: 'Access to services' },
  {
    perks: [{ system_name: bikes, free_time: 3_600, discount: 10 }],
    text: '1 hour free bike share',
  },
  {
    perks: [
      { system_name: bikes, free_time: 3_600 },
      { system_name: 'Kayaks', discount: 10 },
      { system_name: bikes, money_off: 150 },
    ],
    text: '1 hour free bike share, $1.50 off bike share & 10% off kayaks',
  },
  {
    perks: [{ waive_base_rate: true }, { system_name: 'Kayaks' }],
    text: 'Waived base rate for services & Access to kayaks',
  },
])('what a membership gives reads "$text"', ({ perks, text }) => {
  expect(generatePerksDescription('M', perks)).toBe(text);
});

test('vexo has a description of its own, whatever its perks are', () => {
  expect(generatePerksDescription(settings.VEXO_ID, [{ discount: 10 }])).toBe(
    '12 hrs free bikes, 2 hrs free kayaks & lawn games',
  );
});
