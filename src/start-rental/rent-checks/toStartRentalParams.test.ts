import { settings } from '@/services/settings';

import type { RentalDraft } from './rentalDraft.types';
import { defaultReturnTime, toStartRentalParams } from './toStartRentalParams';

const HOUR = 3_600;
const inFourHours = { enabled: true, defaultDurationHours: 4, useOperatingHours: true };
const hours = (open: number, close: number) => ({
  operating_hours: true,
  open_time: open * HOUR,
  close_time: close * HOUR,
});

test.each([
  { now: '02:00', system: hours(16, 4), due: '04:00' },
  // The system closed an hour ago, so its closing time cannot be the return time.
  { now: '05:00', system: hours(16, 4), due: '09:00' },
  { now: '13:00', system: hours(16, 4), due: '17:00' },
  { now: '19:00', system: hours(8, 20), due: '23:00' },
  { now: '05:00', system: hours(7, 7), due: '09:00' },
  { now: '02:00', system: { ...hours(16, 4), operating_hours: false }, due: '06:00' },
  { now: '02:00', system: hours(16, 4), rule: { useOperatingHours: false }, due: '06:00' },
  { now: '02:00', system: {}, rule: { defaultDurationHours: 0 }, due: undefined },
  { now: '02:00', system: {}, rule: { defaultDurationHours: 25 }, due: undefined },
  { now: '02:00', system: {}, rule: { enabled: false }, due: undefined },
])('a rental from $now is due at $due', ({ now, system, rule, due }) => {
  const at = (time: string) => new Date(`2026-12-18T${time}:00Z`);
  const found = defaultReturnTime({ ...inFourHours, ...rule }, system, at(now));
  expect(found).toEqual(due && at(due));
});

const now = new Date('2026-12-18T12:00:00Z');
const tomorrow = new Date('2026-12-19T15:00:00Z');
const draft: RentalDraft = {
  rider: { phone: '5550100', userToken: 'T', metadata: { id: 'U1' } },
  unit: { id: 'H1', old_id: 7, system_gid: 'S1', hardware_product: { name: 'Kayak' } },
  system: { requireCreditCard: true },
  rates: [],
  hasVexo: true,
  card: { id: 'pm_1', image: '', label: '' },
  findDefaultCard: () => undefined,
  returnAt: tomorrow,
  tutorial: [],
  hasSeenTutorial: true,
  hasAgreedToTerms: true,
};

test.each([
  {
    when: 'a member has chosen',
    membershipId: settings.VEXO_ID,
    end_by: tomorrow.toISOString(),
  },
  {
    when: 'a non-member has chosen',
    membershipId: 'M2',
    end_by: '2026-12-18T16:00:00.000Z',
  },
  {
    when: 'the chosen time has passed',
    membershipId: settings.VEXO_ID,
    returnAt: new Date(now.getTime() - 1),
    end_by: '2026-12-18T16:00:00.000Z',
  },
])('when $when, the rental is due at $end_by', ({ when: _when, end_by, ...choice }) => {
  expect(toStartRentalParams({ ...draft, ...choice }, now)).toMatchObject({
    hardware_id: 'H1',
    hardware_old_id: '7',
    hardware_product_name: 'kayak',
    payment_method_id: 'pm_1',
    end_by,
  });
});
