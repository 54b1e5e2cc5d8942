import { focusManager, notifyManager } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { ProceduresProvider } from '@/services/procedures';

import { useVoucherChoice } from './useVoucherChoice';

jest.mock('expo-router', () => ({ useNavigation: jest.fn() }));
jest.mock('@react-native-community/netinfo', () => ({
  configure: jest.fn(),
  addEventListener: jest.fn(),
}));
jest.mock('@/services/auth', () => ({
  useAuth: () => ({ user: { phone: '5550100', userToken: 'token', metadata: {} } }),
}));

test('"Rent" waits for the last voucher to load, also while the rider is in another app', async () => {
  jest.useFakeTimers();
  notifyManager.setNotifyFunction(act);
  global.fetch = jest.fn().mockRejectedValue(new Error('No network'));
  const { result } = renderHook(() => useVoucherChoice({ last_coupon_id: 'V1' }), {
    wrapper: ProceduresProvider,
  });

  await act(() => jest.advanceTimersByTimeAsync(500));
  focusManager.setFocused(false);
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(result.current.isSettled).toBe(false);
});
