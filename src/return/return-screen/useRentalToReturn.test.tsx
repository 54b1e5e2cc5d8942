import { focusManager, notifyManager } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { ProceduresProvider } from '@/services/procedures';

import { useRentalToReturn } from './useRentalToReturn';

jest.mock('@react-native-community/netinfo', () => ({
  configure: jest.fn(),
  addEventListener: jest.fn(),
}));
jest.mock('@/services/auth', () => ({
  useAuth: () => ({ user: { phone: '5550100', userToken: 'token', metadata: {} } }),
}));

test.each([
  ['rack whose room cannot be found', 'Bike Rack'],
  ['locker whose system tells no settings', 'Swing'],
])('the steps of a %s, once shown, are not hidden again', async (_, hardware_product_name) => {
  jest.useFakeTimers();
  notifyManager.setNotifyFunction(act);
  const returned = {
    id: 'R1',
    hardware: { id: 'H1', hardware_product_name },
    system: { id: 'S1' },
  };
  const rental = { result: { data: { data: [returned] } } };
  const refusal = { error: { message: 'Not now', code: -32600, data: {} } };
  global.fetch = jest.fn(async (address: string) => {
    const names = new URL(address).pathname.split('/').pop()?.split(',') ?? [];
    return new Response(JSON.stringify(names.map(name => (name === 'rental' ? rental : refusal))));
  }) as unknown as typeof fetch;
  const { result } = renderHook(() => useRentalToReturn('R1'), { wrapper: ProceduresProvider });

  await act(() => jest.advanceTimersByTimeAsync(1_000));
  // While the rider is in another app, failed queries wait with their retries.
  focusManager.setFocused(false);
  await act(() => jest.advanceTimersByTimeAsync(2_000));
  expect(result.current.state).toBe('loading');
  focusManager.setFocused(true);
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(result.current.state).toBe('loaded');

  focusManager.setFocused(false);
  focusManager.setFocused(true);
  await act(() => jest.advanceTimersByTimeAsync(1_000));
  expect(result.current.state).toBe('loaded');
});
