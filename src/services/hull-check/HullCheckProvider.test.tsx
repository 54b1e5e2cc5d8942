import { act, renderHook } from '@testing-library/react-native';
import { router, usePathname } from 'expo-router';
import { AppState, type AppStateStatus } from 'react-native';

import { useAuth } from '@/services/auth';
import { storedKeys } from '@/services/storage/storedKeys';

import { HullCheckProvider, useHullCheck } from './HullCheckProvider';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@/services/analytics/Analytics');
jest.mock('@/services/auth', () => ({ useAuth: jest.fn() }));
jest.mock('expo-router', () => ({ router: { replace: jest.fn() }, usePathname: jest.fn() }));

const HOUR_MS = 3_600_000;
const kayak = {
  rentalId: '17',
  rentalGid: 'R1',
  hardwareProductName: 'Kayak',
  hardwareId: 'H1',
  userId: 'U1',
  systemId: 'S1',
  hardwareNumber: '12',
};
const toCheck = {
  pathname: '/reportIssue/[rental_id]',
  params: { rental_id: 'R1', source: 'startRental', recovery: 'true' },
};
let reportAppState: (state: AppStateStatus) => void;

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  await storedKeys.pendingHullCheck.remove();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    reportAppState = listener as typeof reportAppState;
    return { remove() {} } as ReturnType<typeof AppState.addEventListener>;
  });
  at('/');
  const user = { phone: '+43123', userToken: 'T1', metadata: { id: 'U1' } };
  jest.mocked(useAuth).mockReturnValue({ user } as ReturnType<typeof useAuth>);
});
afterEach(() => jest.useRealTimers());

const at = (path: string) => jest.mocked(usePathname).mockReturnValue(path);
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const open = () => renderHook(useHullCheck, { wrapper: HullCheckProvider });

async function owedFor(hours: number) {
  const timestamp = Date.now() - hours * HOUR_MS;
  await storedKeys.pendingHullCheck.write({ ...kayak, type: 'start', timestamp });
}

test.each(['/', '/rentalDetails/active/R1'])(
  'a rider who has owed a check for 23 hours is redirected to it from %s after the launch',
  async path => {
    at(path);
    await owedFor(23);
    const { result } = open();
    await pass(1_499);
    expect(router.replace).not.toHaveBeenCalled();
    await pass(1);
    expect(jest.mocked(router.replace).mock.calls).toEqual([[toCheck]]);

    await act(() => result.current.markHullChecked());
    expect(result.current.state.isBlocked).toBe(false);
    expect(await storedKeys.pendingHullCheck.read()).toBeUndefined();
  },
);

test('a check that was owed for 25 hours has expired', async () => {
  await owedFor(25);
  open();
  await pass(2_000);
  expect(router.replace).not.toHaveBeenCalled();
  expect(await storedKeys.pendingHullCheck.read()).toBeUndefined();
});

test('another rider is not redirected, and cannot complete the check that the first one owes', async () => {
  const user = { phone: '+43999', userToken: 'T2', metadata: { id: 'U2' } };
  jest.mocked(useAuth).mockReturnValue({ user } as ReturnType<typeof useAuth>);
  await owedFor(1);
  const { result } = open();
  await pass(2_000);
  await act(() => result.current.markHullChecked());
  expect(router.replace).not.toHaveBeenCalled();
  expect(await storedKeys.pendingHullCheck.read()).toMatchObject(kayak);
});

test('the end of a rental removes its check, but not that of another rental', async () => {
  await owedFor(1);
  const { result } = open();
  await act(() => result.current.dropHullCheck('R2'));
  expect(await storedKeys.pendingHullCheck.read()).toMatchObject(kayak);

  await act(() => result.current.dropHullCheck('R1'));
  await pass(2_000);
  expect(router.replace).not.toHaveBeenCalled();
  expect(await storedKeys.pendingHullCheck.read()).toBeUndefined();
});

test('a rider who leaves the app during the start of a rental returns to the hull check', async () => {
  at('/startRentalCheck/R1');
  const { result, rerender } = open();
  await act(() => result.current.setRentalCreated({ ...kayak, hardwareProductName: 'Swing' }));
  expect(result.current.state.isBlocked).toBe(false);
  await act(() => result.current.setRentalCreated(kayak));
  expect(result.current.state.isBlocked).toBe(true);
  expect(router.replace).not.toHaveBeenCalled();

  act(() => reportAppState('background'));
  act(() => reportAppState('active'));
  await pass(1_500);
  expect(jest.mocked(router.replace).mock.calls).toEqual([[toCheck]]);

  at('/reportIssue/R1');
  rerender({});
  act(() => reportAppState('background'));
  act(() => reportAppState('active'));
  await pass(1_500);
  expect(router.replace).toHaveBeenCalledTimes(1);
});

test('a rider who leaves the start of a rental for the map is redirected to the hull check', async () => {
  at('/startRentalCheck/R1');
  const { result, rerender } = open();
  await act(() => result.current.setRentalCreated(kayak));
  at('/map');
  rerender({});
  expect(router.replace).toHaveBeenCalledWith(toCheck);
});
