import AsyncStorage from '@react-native-async-storage/async-storage';

import { storedKeys } from './storedKeys';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

beforeEach(() => AsyncStorage.clear());

const rider = { userToken: 'T', phone: '+15550100', metadata: { id: 'U1' } };
const time = Date.UTC(2025, 2, 3);

test.each([
  { name: 'user', key: storedKeys.user, value: rider, text: JSON.stringify(rider), junk: '{"us' },
  {
    name: '@app_force_update_required',
    key: storedKeys.forceUpdateRequired,
    value: true,
    text: 'true',
    junk: 'false',
  },
  {
    name: 'system_S1',
    key: storedKeys.rentalPending('S1'),
    value: true,
    text: 'pending',
    junk: 'false',
  },
  {
    name: '@app_version_check_dismissed',
    key: storedKeys.lastUpdateDismissal,
    value: time,
    text: '1740960000000',
    junk: 'yesterday',
  },
  {
    name: 'last_review_request',
    key: storedKeys.lastReviewRequest,
    value: time,
    text: '2025-03-03T00:00:00.000Z',
    junk: 'yesterday',
  },
])('"$name" holds $text and survives $junk', async ({ name, key, value, text, junk }) => {
  expect(await key.read()).toBeUndefined();

  await (key.write as (value: unknown) => Promise<void>)(value);
  expect(await AsyncStorage.getItem(name)).toBe(text);
  expect(await key.read()).toEqual(value);

  await AsyncStorage.setItem(name, junk);
  expect(await key.read()).toBeUndefined();
});

test('a stored set keeps each text once, and replaces a list that cannot be read', async () => {
  await AsyncStorage.setItem('viewedTutorials', '["S1"');
  await storedKeys.viewedTutorials.add('S1');
  await storedKeys.viewedTutorials.add('S2');
  await storedKeys.viewedTutorials.add('S1');
  expect(await AsyncStorage.getItem('viewedTutorials')).toBe('["S1","S2"]');
});

test('a stored counter starts at one and goes on from the stored number', async () => {
  expect(await storedKeys.appOpenedCount.increment()).toBe(1);
  await AsyncStorage.setItem('app_opened_count', '41');
  expect(await storedKeys.appOpenedCount.increment()).toBe(42);
  expect(await AsyncStorage.getItem('app_opened_count')).toBe('42');
});
