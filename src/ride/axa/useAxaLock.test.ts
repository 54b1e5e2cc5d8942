import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';

import type { LockReport } from '@/services/locks';
import { LockModule } from '@/services/locks/LockModule';
import { showErrorToast, showToast } from '@/shell/toast';

import { lockingStepsOf } from './lockingSteps';
import { useAxaLock } from './useAxaLock';

const mockKeys = jest.fn(async () => ({ eKey: 'e', passKey: 'p', eKeyOptional: false }));
const mockDisconnect = jest.fn(async () => {});
const mockListeners = new Set<(report: LockReport) => void>();

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
let mockIsFocused: boolean;
jest.mock('expo-router', () => ({
  useIsFocused: () => mockIsFocused,
  useNavigation: () => ({ isFocused: () => mockIsFocused }),
}));
jest.mock('@/services/analytics', () => ({
  Analytics: { track: jest.fn() },
  failureDetails: () => ({}),
}));
jest.mock('@/services/auth', () => ({ useAuth: () => ({ user: { metadata: {} } }) }));
jest.mock('@/services/procedures', () => ({
  useProcedureClient: () => ({ unlockBluetooth: { mutate: mockKeys } }),
}));
jest.mock('@/services/locks/requestBluetoothPermission', () => ({
  requestBluetoothPermission: async () => true,
}));
jest.mock('@/services/locks/LockModule', () => ({
  LockModule: {
    connectAndGetState: jest.fn(async () => {}),
    unlock: jest.fn(async () => {}),
    disconnect: () => mockDisconnect(),
    addListener: (event: string, listener: (report: LockReport) => void) => {
      if (event === 'onLockStateChange') mockListeners.add(listener);
      return { remove: () => mockListeners.delete(listener) };
    },
  },
}));
jest.mock('@/shell/toast', () => ({ showToast: jest.fn(), showErrorToast: jest.fn() }));

const hardware = { children: [{ display_name: 'AXA Lock V2', vendor_id: 'AXA-1' }] };
const passTime = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const report = (value: string) => act(() => mockListeners.forEach(listener => listener({ value })));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  mockIsFocused = true;
});
afterEach(() => jest.useRealTimers());

test('the lock is read once, opened with new keys, and disconnected after it was closed by hand', async () => {
  const { result } = renderHook(() => useAxaLock({ id: 'R1', hardware }));
  await passTime(0);
  expect(result.current.isBusy).toBe(true);
  report('locked');
  expect(result.current).toMatchObject({ isBusy: false, isOpen: false });
  expect(LockModule.connectAndGetState).toHaveBeenCalledTimes(1);
  expect(mockDisconnect).toHaveBeenCalledTimes(1);

  act(() => result.current.unlock());
  await passTime(0);
  expect(LockModule.unlock).toHaveBeenCalledWith('axa-1', 'e', 'p', false);
  report('unlocked');
  expect(result.current).toMatchObject({ isBusy: false, isOpen: true });
  expect(mockDisconnect).toHaveBeenCalledTimes(1);

  // The rider pushes the lever down.
  for (const value of ['locking', 'locked', 'locked']) report(value);
  expect(result.current.isOpen).toBe(false);
  expect(mockDisconnect).toHaveBeenCalledTimes(2);
});

test('a press on "Lock Bike" does not open a lock that the rider is just closing by hand', async () => {
  const { result } = renderHook(() => useAxaLock({ id: 'R1', hardware }));
  await passTime(0);
  report('unlocked');
  report('locking');
  act(() => result.current.unlock());
  await passTime(500);
  expect(LockModule.unlock).not.toHaveBeenCalled();

  act(() => result.current.unlock());
  await passTime(0);
  expect(LockModule.unlock).toHaveBeenCalled();
});

test('a lock that was closed by hand while the app was in the background can be opened again', async () => {
  const phone = jest.spyOn(AppState, 'addEventListener');
  const { result } = renderHook(() => useAxaLock({ id: 'R1', hardware }));
  await passTime(0);
  report('unlocked');
  expect(result.current.isOpen).toBe(true);

  act(() => phone.mock.calls.forEach(([, hear]) => hear('background')));
  act(() => phone.mock.calls.forEach(([, hear]) => hear('active')));
  await passTime(1_000);
  expect(LockModule.connectAndGetState).toHaveBeenCalledTimes(2);
  report('locked');
  expect(result.current.isOpen).toBe(false);
});

test('an unlock fails after three attempts, and the rider is told about missing keys and a silent lock', async () => {
  const { result } = renderHook(() => useAxaLock({ id: 'R1', hardware }));
  await passTime(0);
  report('locked');
  const refusal = new Error('No keys today');
  mockKeys.mockRejectedValueOnce(refusal);
  act(() => result.current.unlock());
  await passTime(0);
  expect(showErrorToast).toHaveBeenCalledWith(refusal, 'Failed to get unlock key');
  await passTime(50_000);
  expect(mockKeys).toHaveBeenCalledTimes(3);
  expect(result.current.isBusy).toBe(false);
  expect(showToast).toHaveBeenLastCalledWith(expect.objectContaining({ type: 'error' }));
});

test('a lock that is slow to connect still has its whole time to open', async () => {
  const { result } = renderHook(() => useAxaLock({ id: 'R1', hardware }));
  await passTime(0);
  report('locked');
  const connect = () => new Promise(resolve => setTimeout(resolve, 12_000));
  jest.mocked(LockModule.unlock).mockImplementationOnce(connect);
  act(() => result.current.unlock());
  await passTime(26_000);
  expect(LockModule.unlock).toHaveBeenCalledTimes(1);
});

test('an unlock is cancelled when another screen opens, so that a returned bike stays locked', async () => {
  const { result, rerender } = renderHook(() => useAxaLock({ id: 'R1', hardware }));
  await passTime(0);
  report('locked');
  act(() => result.current.unlock());
  await passTime(1_000);
  mockIsFocused = false;
  rerender({});
  act(() => result.current.unlock());
  await passTime(60_000);
  report('unlocked');
  expect(LockModule.unlock).toHaveBeenCalledTimes(1);
  expect(result.current).toMatchObject({ isBusy: false, isOpen: false });
});

test('during a ride the ring lock is closed first, then the cable', () => {
  const steps = lockingStepsOf(hardware).steps.map(({ id, dependsOn }) => ({ id, dependsOn }));
  expect(steps).toEqual([
    { id: 'ringLock', dependsOn: [] },
    { id: 'cableLock', dependsOn: ['ringLock'] },
  ]);
});
