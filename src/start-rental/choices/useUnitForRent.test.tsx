import { notifyManager } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { ProceduresProvider } from '@/services/procedures';

import { useUnitForRent } from './useUnitForRent';

jest.mock('@react-native-community/netinfo', () => ({
  configure: jest.fn(),
  addEventListener: jest.fn(),
}));
jest.mock('@/services/auth', () => ({
  useAuth: () => ({ user: { phone: '5550100', userToken: 'token', metadata: {} } }),
}));

test('a membership that has ended is not offered, although the server still lists it', async () => {
  jest.useFakeTimers();
  notifyManager.setNotifyFunction(act);
  const running = { id: 'UM1', membership: { id: 'club' } };
  const ended = { id: 'UM2', membership: { id: 'ferry' }, expired: true, canceled: true };
  const lists: Record<string, object[]> = {
    hardware: [{ id: 'U1', system_gid: 'S1' }],
    userMembership: [running, ended],
  };
  global.fetch = jest.fn(async (address: string) => {
    const names = new URL(address).pathname.split('/').pop()?.split(',') ?? [];
    const answers = names.map(name => ({ result: { data: { data: lists[name] } } }));
    return new Response(JSON.stringify(answers));
  }) as unknown as typeof fetch;
  const { result } = renderHook(() => useUnitForRent('U1'), { wrapper: ProceduresProvider });

  await act(() => jest.advanceTimersByTimeAsync(1_000));
  expect(result.current).toMatchObject({ unitForRent: { memberships: [running] } });
});
