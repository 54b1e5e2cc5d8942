import { settings } from '@/services/settings';

import { activeRentalsInput, completedRentalsInput, rentalStatsInput } from './inputs';

test.each([
  { app: "the platform's own app", gid: '', partner: {} },
  { app: "a partner's app", gid: 'P1', partner: { partner_id: 'P1' } },
])('$app asks for its own rentals', ({ gid, partner }) => {
  jest.replaceProperty(settings, 'PARTNER_GID', gid);

  expect(activeRentalsInput()).toStrictEqual({
    query: { limit: 100, status: 'active', order: 'desc', ...partner },
  });
  expect(completedRentalsInput()).toStrictEqual({
    query: { limit: 20, status: 'completed', order: 'desc', ...partner },
  });
  expect(rentalStatsInput('de-AT')).toStrictEqual({
    language: 'de-AT',
    ...partner,
  });
});
