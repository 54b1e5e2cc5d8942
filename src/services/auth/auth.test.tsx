import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { router, Slot, usePathname } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import * as SecureStore from 'expo-secure-store';
import { AppState, type AppStateStatus } from 'react-native';

import { simulatedPhone } from '@/services/phone/simulatedPhone';
import { rentalReports } from '@/services/rental-reports';

import { AuthProvider, useAuth } from '.';
import { readUserAtLaunch, session } from './storedUser';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

const mockSecrets = new Map<string, string>();
jest.mock('expo-secure-store', () => ({
  getItemAsync: jest.fn(async (key: string) => mockSecrets.get(key) ?? null),
  setItemAsync: jest.fn(async (key: string, text: string) => void mockSecrets.set(key, text)),
  deleteItemAsync: jest.fn(async (key: string) => void mockSecrets.delete(key)),
}));

jest.mock('@/services/analytics/Analytics');
jest.mock('@/services/position/position', () =>
  jest.requireActual('@/services/position/position.web'),
);
jest.mock('@/services/tracking/geolocationLibrary', () =>
  jest.requireActual('@/services/tracking/geolocationLibrary.web'),
);

const listen = jest.spyOn(AppState, 'addEventListener');
const store = jest.mocked(AsyncStorage);
const keyStore = jest.mocked(SecureStore);
const diskFull = new Error('disk full');

const record = { phone: '+15550100', metadata: { id: 'U1' } };
const rider = { userToken: 'T', ...record };
/** Earlier versions stored the token in the record. */
const stored = JSON.stringify(rider);

let auth: ReturnType<typeof useAuth>;
let path: string;

/** Starts the app at a screen, with a text stored under "user". */
async function launch(initialUrl: string, text?: string) {
  if (text !== undefined) await store.setItem('user', text);
  await readUserAtLaunch();
  function Screen() {
    auth = useAuth();
    path = usePathname();
    return null;
  }
  renderRouter(
    {
      _layout: () => (
        <AuthProvider>
          <Slot />
        </AuthProvider>
      ),
      '(auth)/sign-up': Screen,
      '(dashboard)/index': Screen,
      'legal/terms': Screen,
    },
    { initialUrl },
  );
  expect(auth.loading).toBe(true);
  await settle();
  expect(auth.loading).toBe(false);
  // Redirects follow once the sign-in has been read.
  await settle();
}

const settle = () => act(() => jest.advanceTimersByTimeAsync(20));

function returnToApp() {
  const report = (state: AppStateStatus) =>
    listen.mock.calls.forEach(([, onChange]) => onChange(state));
  act(() => (['background', 'active'] as const).forEach(report));
}

/** Clears the rider from the app's memory, but not from the phone's storage. */
function closeApp() {
  session.user = undefined;
}

beforeEach(async () => {
  closeApp();
  mockSecrets.clear();
  await store.clear();
});

test.each([
  { who: 'a signed-in rider', text: stored, from: '/sign-up', to: '/' },
  { who: 'a signed-in rider', text: stored, from: '/legal/terms', to: '/legal/terms' },
  { who: 'nobody', text: undefined, from: '/legal/terms', to: '/legal/terms' },
  { who: 'nobody', text: '', from: '/', to: '/' },
  { who: 'an unreadable rider', text: '{"userTo', from: '/', to: '/' },
  { who: 'a rider without a token', text: '{"userToken":""}', from: '/', to: '/sign-up' },
  { who: 'a rider without a token', text: '{"userToken":""}', from: '/sign-up', to: '/sign-up' },
  { who: 'a rider without a token', text: '{}', from: '/legal/terms', to: '/legal/terms' },
])('$who who opens $from ends on $to', async ({ text, from, to }) => {
  await launch(from, text);
  expect(path).toBe(to);
  expect(auth.user.userToken).toBe(text === stored ? 'T' : '');
});

test('a sign-in that could not be read before the first screen is read again', async () => {
  store.getItem.mockRejectedValueOnce(diskFull);
  await launch('/sign-up', stored);
  expect(path).toBe('/');
  expect(auth.user).toEqual(rider);
});

test.each([
  { locked: 'the record', lock: () => store.getItem.mockRejectedValueOnce(new Error('locked')) },
  {
    locked: 'the token',
    lock: () => keyStore.getItemAsync.mockRejectedValueOnce(new Error('locked')),
  },
])(
  'if a locked phone does not give $locked, the sign-in is read when the rider opens the app',
  async ({ lock }) => {
    mockSecrets.set('userToken', 'T');
    // The sign-in is read twice during the launch.
    lock();
    lock();
    await launch('/sign-up', JSON.stringify(record));
    expect(path).toBe('/sign-up');

    returnToApp();
    await settle();
    expect(path).toBe('/');
    expect(auth.user).toEqual(rider);
  },
);

test('a rider who signs in while the stored sign-in is read again is not redirected', async () => {
  await launch('/sign-up', JSON.stringify(record));
  keyStore.getItemAsync.mockReturnValueOnce(new Promise(found => setTimeout(found, 10, 'T')));
  returnToApp();
  await act(() => auth.login('+15550199', 'T2', { id: 'U2' }));
  await settle();
  expect(auth.user.userToken).toBe('T2');
  expect(path).toBe('/sign-up');
});

test('a sign-in outlives the app; signing out ends tracking and deletes what was stored', async () => {
  await launch('/sign-up');

  await act(() => auth.login(rider.phone, rider.userToken, rider.metadata));
  expect(auth.user).toEqual(rider);
  expect(await store.getItem('user')).toBe(JSON.stringify(record));
  closeApp();
  expect(await readUserAtLaunch()).toEqual(rider);

  act(() => router.replace('/'));
  const config = { http: { headers: { 'user-token': rider.userToken } } };
  simulatedPhone.script({ tracking: { enabled: true, config, fixes: [] } });
  await act(() => auth.logout());
  const { tracking } = simulatedPhone.state;
  expect(tracking.enabled).toBe(false);
  expect(tracking.config.http?.headers?.['user-token']).toBe('');
  await settle();
  expect(path).toBe('/sign-up');
  expect(auth.user).toEqual({ userToken: '', phone: '', metadata: {} });
  expect(store.setItem).toHaveBeenLastCalledWith('user', '');
  expect([...mockSecrets]).toEqual([]);
});

test.each([
  { phone: 'updated from an earlier version', user: stored, token: undefined, signsIn: 'T' },
  { phone: 'that was restored from a backup', user: JSON.stringify(record), signsIn: '' },
  { phone: 'whose app was removed in between', user: undefined, token: 'T', signsIn: '' },
])('on a phone $phone, the rider\'s token is "$signsIn"', async ({ user, token, signsIn }) => {
  if (user) await store.setItem('user', user);
  if (token) mockSecrets.set('userToken', token);
  expect((await readUserAtLaunch()).userToken).toBe(signsIn);
  expect(await store.getItem('user')).toBe(user ? JSON.stringify(record) : null);
});

test('a rider stays signed in whatever fails while the token is moved to the key store', async () => {
  await store.setItem('user', stored);
  keyStore.setItemAsync.mockRejectedValueOnce(new Error('no key'));
  expect(await readUserAtLaunch()).toEqual(rider);

  closeApp();
  keyStore.getItemAsync.mockResolvedValueOnce(null);
  expect(await readUserAtLaunch()).toEqual(rider);

  closeApp();
  store.setItem.mockRejectedValueOnce(diskFull);
  expect(await readUserAtLaunch()).toEqual(rider);

  closeApp();
  expect(await readUserAtLaunch()).toEqual(rider);
  expect(await store.getItem('user')).toBe(JSON.stringify(record));
});

test('a key store that never answers delays the launch by five seconds at most', async () => {
  jest.useFakeTimers();
  await store.setItem('user', JSON.stringify(record));
  keyStore.getItemAsync.mockReturnValueOnce(new Promise(() => {}));
  const launched = readUserAtLaunch();
  await jest.advanceTimersByTimeAsync(5_000);
  expect((await launched).userToken).toBe('');
});

test.each([
  {
    refused: 'the token',
    refuse: () => keyStore.setItemAsync.mockRejectedValueOnce(new Error('no key')),
    next: 'T',
  },
  {
    refused: 'the record',
    refuse: () => store.setItem.mockRejectedValueOnce(diskFull).mockRejectedValueOnce(diskFull),
    next: '',
  },
  {
    refused: 'the record or remove the former one',
    refuse: () => {
      store.setItem.mockRejectedValueOnce(diskFull).mockRejectedValueOnce(diskFull);
      store.removeItem.mockRejectedValueOnce(diskFull);
    },
    next: '',
  },
  {
    refused: 'the record at the first attempt',
    refuse: () => {
      store.setItem.mockRejectedValueOnce(diskFull);
      store.removeItem.mockRejectedValueOnce(diskFull);
    },
    next: 'T',
  },
])('a rider can sign in although the phone does not store $refused', async ({ refuse, next }) => {
  // The phone still holds the record of another rider, whose token got lost.
  const formerRecord = JSON.stringify({ ...record, phone: '+15550199' });
  await launch('/sign-up', formerRecord);
  refuse();
  await act(() => auth.login(rider.phone, rider.userToken, rider.metadata));

  expect(auth.user).toEqual(rider);
  expect([await store.getItem('user'), mockSecrets.get('userToken')]).not.toEqual([
    formerRecord,
    rider.userToken,
  ]);
  act(() => router.replace('/'));
  act(() => router.replace('/sign-up'));
  await settle();
  expect(path).toBe('/');

  closeApp();
  expect((await readUserAtLaunch()).userToken).toBe(next);
});

test('a report of a running rental outlasts signing out and in again', async () => {
  await launch('/', stored);
  await rentalReports.add('R1', { noCharge: true });
  await act(() => auth.logout());
  await act(() => auth.login(rider.phone, rider.userToken, rider.metadata));
  expect(await rentalReports.get('R1')).toMatchObject({ noCharge: true });
});

test.each([
  { refused: 'the write', removalsRefused: 0 },
  { refused: 'the write and the removal', removalsRefused: 1 },
])('a rider stays signed out when the storage refuses $refused', async ({ removalsRefused }) => {
  await launch('/', stored);
  store.setItem.mockRejectedValueOnce(diskFull);
  if (removalsRefused) store.removeItem.mockRejectedValueOnce(diskFull);

  await act(() => auth.logout());
  await settle();
  expect(path).toBe('/sign-up');
  // What could not be deleted is deleted by the next read.
  if (removalsRefused) expect(await readUserAtLaunch()).toMatchObject({ phone: '' });
  expect(await store.getItem('user')).toBeFalsy();
});

test('useAuth outside an AuthProvider throws an error that says so', () => {
  expect(() => renderHook(useAuth)).toThrow('useAuth must be used within an AuthProvider');
});
