import { settings } from '@/services/settings';

import { activeRentalsInput, completedRentalsInput, rentalStatsInput } from './inputs';

const user = { phone: '5550100', userToken: 'secret' };
const credentials = { phone: '5550100', token: 'secret' };

test.each([
  { app: "the platform's own app", gid: '', partner: {} },
  { app: "a partner's app", gid: 'P1', partner: { partner_id: 'P1' } },
])('$app asks for its own rentals', ({ gid, partner }) => {
  jest.replaceProperty(settings, 'PARTNER_GID', gid);

  expect(activeRentalsInput(user)).toStrictEqual({
    ...credentials,
    query: { limit: 100, status: 'active', order: 'desc', ...partner },
  });
  expect(completedRentalsInput(user)).toStrictEqual({
    ...credentials,
    query: { limit: 20, status: 'completed', order: 'desc', ...partner },
  });
  expect(rentalStatsInput(user, 'de-AT')).toStrictEqual({
    ...credentials,
    language: 'de-AT',
    ...partner,
  });
});
