import { notifyManager, onlineManager } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { ProceduresProvider } from '@/services/procedures';

import { useEndedRental } from './useEndedRental';

jest.mock('@react-native-community/netinfo', () => ({
  configure: jest.fn(),
  addEventListener: jest.fn(),
}));
jest.mock('@/services/auth', () => ({
  useAuth: () => ({ user: { phone: '5550100', userToken: 'token', metadata: {} } }),
}));

test('a receipt waits for the end of the rental, even if the phone wrongly says it is offline', async () => {
  jest.useFakeTimers();
  notifyManager.setNotifyFunction(act);
  onlineManager.setOnline(false);
  const answers = ['active', 'active', 'completed'];
  global.fetch = jest.fn(async () => {
    const data = { data: [{ id: 'kayak', status: answers.shift() }] };
    return new Response(JSON.stringify([{ result: { data } }]));
  });
  const { result } = renderHook(() => useEndedRental('kayak'), { wrapper: ProceduresProvider });

  await act(() => jest.advanceTimersByTimeAsync(4_000));
  expect(result.current.rental?.status).toBe('completed');
});
