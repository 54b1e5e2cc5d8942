import type { ExpoConfig } from 'expo/config';

import { storeUser } from '@/services/auth/storedUser';

import { rentalIdInLink } from './rentalIdInLink';
import { launch, routeForIncomingLink } from './routeForIncomingLink';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@/services/analytics');
jest.mock('tsx/cjs', () => ({}));

test.each([
  { url: 'velkaro://rentalDetails/active/abc?from=mail', rental: 'abc' },
  { url: 'https://app.example.com/open/rentalDetails/active/abc/map', rental: 'abc' },
  { url: '/rentalDetails/active/', rental: undefined },
  { url: '/rentalDetails/active/axa/v2/lockingSteps', rental: undefined },
  { url: '/rentalDetails/end/abc', rental: undefined },
])('$url names the rental $rental', ({ url, rental }) => {
  expect(rentalIdInLink(url)).toBe(rental);
});

test.each([
  { url: 'velkaro://vexo?qr_code=77', opens: '/vexo?qr_code=77' },
  { url: 'velkaro:///hardware/12?voucher_id=3', opens: '/hardware/12?voucher_id=3' },
  { url: 'https://app.example.com/hardware/12/#top', opens: '/hardware/12' },
  { url: 'velkaro://hardware/12?error_code=card_declined', opens: '/hardware/12' },
  {
    url: 'velkaro://hardware/12?error%5Fcode=SYSTEM_IN_HIBERNATION|%23|Call+us&voucher_id=3',
    opens: '/hardware/12?voucher_id=3',
  },
  { url: 'velkaro://startRental?hardware_id=12', opens: null },
  { url: 'https://app.example.com/hardware/12/more', opens: null },
  { url: 'velkaro://endRental/5?next=/hardware/12', opens: null },
  { url: 'velkaro://hardware/..\\endRental\\5?bleUnlockFailed=true', opens: null },
  { url: 'velkaro://rentalDetails/active/abc', opens: null },
  { url: 'velkaro://vexo?next=rentalDetails/active/abc', opens: null },
])('$url from outside opens $opens', async ({ url, opens }) => {
  expect(routeForIncomingLink({ path: url, initial: false })).toBe(opens);
  expect(await routeForIncomingLink({ path: url, initial: true })).toBe(opens);
});

test('Android opens only those web addresses in the app that have a screen for links', () => {
  jest.replaceProperty(process, 'env', { ...process.env, APP_LINK_HOST: 'ride.example.com' });
  const { android } = (require('../../../app.config') as { default: ExpoConfig }).default;
  const links = [android?.intentFilters?.[0]?.data ?? []].flat();
  const opensApp = (address: string) =>
    links.some(({ pathPattern }) => RegExp(`^${pathPattern}$`).test(address));

  const rental = 'rentalDetails/active/abc';
  const followed = ['/vexo', '/hardware/12', `/${rental}`, `/open/${rental}/map`];
  expect([...followed, '/', '/vexo-store', '/help/vexo'].filter(opensApp)).toEqual(followed);
});

test('the app starts at sign-up, and on the dashboard for a signed-in rider', async () => {
  await routeForIncomingLink({ path: 'velkaro://', initial: true });
  expect(launch.group).toBe('(auth)');
  await storeUser({ userToken: 'T', phone: '8025550104', metadata: {} });
  await routeForIncomingLink({ path: 'velkaro://', initial: true });
  expect(launch.group).toBe('(dashboard)');
});
