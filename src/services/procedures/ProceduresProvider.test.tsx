import { useQuery } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { ProceduresProvider, useProcedures } from './ProceduresProvider';

const user = { phone: '5550100', userToken: 'token', metadata: {} };
jest.mock('@react-native-community/netinfo', () => ({
  configure: jest.fn(),
  addEventListener: jest.fn(),
}));
jest.mock('@/services/auth', () => ({ useAuth: () => ({ user }) }));

const silence = () => new Promise<Response>(() => {});
const failure = () => Promise.reject(new Error('Network request failed'));

test.each([
  { server: 'is silent', tries: [silence] },
  { server: 'fails three times and then is silent', tries: [failure, failure, failure, silence] },
])('a rider who reads from a server that $server is told within half a minute', async each => {
  jest.useFakeTimers();
  const tries = [...each.tries];
  const fetch = jest.fn(() => (tries.shift() ?? silence)());
  global.fetch = fetch as unknown as typeof global.fetch;
  const { result } = renderHook(() => useQuery(useProcedures().getLegal.queryOptions()), {
    wrapper: ProceduresProvider,
  });

  await act(() => jest.advanceTimersByTimeAsync(30_000));
  expect(result.current.error?.message).toContain('connected to the internet');
  expect(fetch).toHaveBeenCalledTimes(each.tries.length);
  jest.useRealTimers();
});
