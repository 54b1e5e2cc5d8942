import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { router, Slot, usePathname } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';

import { simulatedPhone } from '@/services/phone/simulatedPhone';

import { AuthProvider, useAuth } from '.';
import { readUserAtLaunch } from './storedUser';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock('@/services/analytics/Analytics');
jest.mock('@/services/position/position', () =>
  jest.requireActual('@/services/position/position.web'),
);
jest.mock('@/services/tracking/locationKit', () =>
  jest.requireActual('@/services/tracking/locationKit.web'),
);

const store = jest.mocked(AsyncStorage);
const diskFull = new Error('disk full');

const rider = { userToken: 'T', phone: '+15550100', metadata: { id: 'U1' } };
const stored = JSON.stringify(rider);

let auth: ReturnType<typeof useAuth>;
let path: string;

/** Starts the app at a screen, with a text stored under "user". */
async function launch(initialUrl: string, text?: string) {
  if (text !== undefined) await store.setItem('user', text);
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
}

const settle = () => act(() => jest.advanceTimersByTimeAsync(20));

beforeEach(() => store.clear());

test.each([
  { who: 'a signed-in rider', text: stored, from: '/sign-up', to: '/' },
  { who: 'a signed-in rider', text: stored, from: '/legal/terms', to: '/legal/terms' },
  { who: 'nobody', text: undefined, from: '/legal/terms', to: '/legal/terms' },
  { who: 'nobody', text: '', from: '/', to: '/' },
  { who: 'an unreadable rider', text: '{"userTo', from: '/', to: '/' },
  { who: 'a rider without a token', text: '{"userToken":""}', from: '/', to: '/sign-up' },
  { who: 'a rider without a token', text: '{"userToken":""}', from: '/sign-up', to: '/sign-up' },
])('$who who opens $from ends on $to', async ({ text, from, to }) => {
  await launch(from, text);
  expect(path).toBe(to);
  expect(auth.user.userToken).toBe(text === stored ? 'T' : '');
});

test('a store that fails at the launch is asked again', async () => {
  await store.setItem('user', stored);
  store.getItem.mockRejectedValueOnce(diskFull);
  expect((await readUserAtLaunch()).userToken).toBe('');
  await launch('/sign-up');
  expect(path).toBe('/');
  expect(auth.user).toEqual(rider);
});

test('a rider signs in, is kept, and signs out, and is followed no more', async () => {
  await launch('/sign-up');

  await act(() => auth.login(rider.phone, rider.userToken, rider.metadata));
  expect(auth.user).toEqual(rider);
  expect(await store.getItem('user')).toBe(stored);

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
});

test('a sign-in that the phone cannot keep fails', async () => {
  await launch('/sign-up');
  store.setItem.mockRejectedValueOnce(diskFull);
  await expect(auth.login(rider.phone, rider.userToken, rider.metadata)).rejects.toThrow(diskFull);
  expect(auth.user.userToken).toBe('');
});

test.each([
  { refused: 'the write', removalsRefused: 0 },
  { refused: 'the write and the removal', removalsRefused: 1 },
])('a sign-out holds when the phone refuses $refused', async ({ removalsRefused }) => {
  await launch('/', stored);
  store.setItem.mockRejectedValueOnce(diskFull);
  if (removalsRefused) store.removeItem.mockRejectedValueOnce(diskFull);

  await act(() => auth.logout());
  await settle();
  expect(path).toBe('/sign-up');
  expect(await store.getItem('user')).toBeFalsy();
});

test('useAuth names what is missing around it', () => {
  expect(() => renderHook(useAuth)).toThrow('useAuth must be used within an AuthProvider');
});
