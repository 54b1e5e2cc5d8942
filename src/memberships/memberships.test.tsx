import { notifyManager } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { ProceduresProvider } from '@/services/procedures';

import { useMembership } from './helpers/useMembership';
import { useMembershipSearch } from './search/useMembershipSearch';

jest.mock('@react-native-community/netinfo', () => ({
  configure: jest.fn(),
  addEventListener: jest.fn(),
}));
jest.mock('@/services/auth', () => ({
  useAuth: () => ({ user: { phone: '5550100', userToken: 'token', metadata: {} } }),
}));

type Lists = { membership: object[]; userMembership: object[] };

/** Renders a hook that loads from a server with these records, and resolves to its result. */
async function load<Result>(useResult: () => Result, lists: Lists) {
  jest.useFakeTimers();
  notifyManager.setNotifyFunction(act);
  global.fetch = jest.fn(async (address: string) => {
    const names = new URL(address).pathname.split('/').pop()?.split(',') as (keyof Lists)[];
    const answers = names.map(name => ({ result: { data: { data: lists[name] } } }));
    return new Response(JSON.stringify(answers));
  }) as unknown as typeof fetch;
  const { result } = renderHook(useResult, { wrapper: ProceduresProvider });
  await act(() => jest.advanceTimersByTimeAsync(1_000));
  return result.current;
}

test('a membership that is no longer sold still has its page for those who hold it', async () => {
  const membership = { id: 'M1', name: 'City Bikes Plus' };
  const held = { id: 'UM1', membership };
  const result = await load(() => useMembership('M1'), { membership: [], userMembership: [held] });
  expect(result).toMatchObject({ membership, userMembership: held });
});

test('a membership that is no longer sold is not offered to those whose own has ended', async () => {
  const ended = { id: 'UM1', membership: { id: 'M1' }, expired: true, canceled: true };
  const result = await load(() => useMembership('M1'), { membership: [], userMembership: [ended] });
  expect(result.membership).toBeUndefined();
});

test('the search leaves out the memberships that a rider holds, but not ended ones', async () => {
  const { memberships } = await load(() => useMembershipSearch({ pattern: 'e' }), {
    membership: [{ id: 'new' }, { id: 'held' }, { id: 'ended' }],
    userMembership: [
      { id: 'UM1', membership_id: 'held', active: true },
      { id: 'UM2', membership_id: 'ended', expired: true, canceled: true },
    ],
  });
  expect(memberships.map(({ id }) => id)).toEqual(['new', 'ended']);
});
