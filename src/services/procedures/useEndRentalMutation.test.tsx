import {
  notifyManager,
  onlineManager,
  useQuery,
  useQueryClient,
  type QueryClient,
} from '@tanstack/react-query';
import { act, cleanup, renderHook, waitFor } from '@testing-library/react-native';

import type { Rental } from '@/services/records';

import { activeRentalsInput, completedRentalsInput, rentalStatsInput } from './inputs';
import { ProceduresProvider, useProcedures } from './ProceduresProvider';
import { useEndRentalMutation } from './useEndRentalMutation';
import { useStartRentalMutation } from './useStartRentalMutation';

const user = { phone: '5550100', userToken: 'token', metadata: {} };
jest.mock('@react-native-community/netinfo', () => ({
  configure: jest.fn(),
  addEventListener: jest.fn(),
}));
jest.mock('@/services/auth', () => ({ useAuth: () => ({ user }) }));
jest.mock('@/localisation', () => ({
  i18n: { language: 'de-AT' },
  translate: (key: string) => key,
}));

const kayak: Rental = { id: 'kayak', status: 'active' };
const bike: Rental = { id: 'bike', status: 'active' };
const scooter: Rental = { id: 'scooter', status: 'completed', hardware: { id: 'H1' } };
const endedKayak = { id: 'kayak', status: 'completed', endTime: expect.any(String) };

type Answer = { result: { data: unknown } } | { error: object };
let endAnswer: Answer | 'no network';
let startAnswer: Answer | 'no network';
let running: Rental[];
let cache: QueryClient;

beforeAll(() => notifyManager.setNotifyFunction(act));
beforeEach(() => {
  running = [kayak, bike];
  global.fetch = jest.fn((address: string) => {
    const procedure = new URL(address).pathname.split('/').pop();
    if (procedure === 'rental') return reply({ result: { data: { data: running } } });
    if (procedure !== 'startRental') return reply(endAnswer);
    running = [scooter, ...running];
    return reply(startAnswer);
  }) as unknown as typeof fetch;
});
afterEach(() => {
  cleanup();
  cache.clear();
  onlineManager.setOnline(true);
});

const reply = async (answer: Answer | 'no network') => {
  if (answer === 'no network') throw new Error('Network request failed');
  return new Response(JSON.stringify([answer]));
};

/** The dashboard with its active rentals on screen, and the rider's two actions. */
async function openDashboard() {
  const { result } = renderHook(
    () => {
      const procedures = useProcedures();
      return {
        cache: useQueryClient(),
        active: useQuery(procedures.rental.queryOptions(activeRentalsInput())).data?.data,
        start: useStartRentalMutation(),
        end: useEndRentalMutation(kayak),
        activeKey: procedures.rental.queryKey(activeRentalsInput()),
        historyKey: procedures.rental.infiniteQueryKey(completedRentalsInput()),
        history: procedures.rental.infiniteQueryOptions(completedRentalsInput(), {
          getNextPageParam: () => null,
        }),
        statsKey: procedures.getRentalStats.queryKey(rentalStatsInput('de-AT')),
      };
    },
    { wrapper: ProceduresProvider },
  );
  await waitFor(() => expect(result.current.active).toEqual([kayak, bike]));
  cache = result.current.cache;
  return result;
}

type Dashboard = Awaited<ReturnType<typeof openDashboard>>;

function endKayak(dashboard: Dashboard) {
  const input = { rental_id: 'kayak', body: { type: 'user' } } as const;
  return act(() => dashboard.current.end.mutateAsync(input).catch((error: Error) => error.message));
}

const fullHistory = {
  pages: [{ data: [scooter], nextCursor: 'next' }, { data: [] }],
  pageParams: [null, 'next'],
};
const refusal = { error: { message: 'Not here', code: -32600, data: {} } };

test('an ended rental moves from the active list to the history', async () => {
  endAnswer = { result: { data: true } };
  const dashboard = await openDashboard();
  const { historyKey, statsKey } = dashboard.current;
  cache.setQueryData(historyKey, fullHistory);
  cache.setQueryData(statsKey, { total_ended_rentals: 4 });

  await endKayak(dashboard);

  await waitFor(() => expect(dashboard.current.active).toEqual([bike]));
  expect(cache.getQueryData(statsKey)).toEqual({
    total_ended_rentals: 5,
    isOptimisticUpdate: true,
  });
  expect(cache.getQueryData(historyKey)?.pages).toEqual([
    { data: [endedKayak, scooter], nextCursor: 'next' },
    { data: [] },
  ]);
});

test.each(['before', 'after'])(
  'a refetch that is answered just %s the end does not list the rental again',
  async when => {
    const dashboard = await openDashboard();
    let refetch: Promise<void> | undefined;
    jest.mocked(fetch).mockImplementationOnce(async () => {
      refetch = cache.refetchQueries({ type: 'active' });
      if (when === 'before') await refetch;
      return reply({ result: { data: true } });
    });
    await endKayak(dashboard);
    await act(async () => refetch);
    expect(cache.getQueryData(dashboard.current.activeKey)?.data).toEqual([bike]);
  },
);

test('after a conflict the rental stays ended, and is the only one in a history that was not loaded', async () => {
  endAnswer = { error: { message: 'Busy', code: -32009, data: { code: 'CONFLICT' } } };
  const dashboard = await openDashboard();

  expect(await endKayak(dashboard)).toBe('Busy');

  await waitFor(() => expect(cache.isFetching()).toBe(0));
  expect(cache.getQueryData(dashboard.current.activeKey)?.data).toEqual([bike]);
  expect(cache.getQueryData(dashboard.current.historyKey)?.pages).toEqual([
    { data: [endedKayak], nextCursor: null },
  ]);
});

test('ending a rental before the history is loaded does not change the request for its first page', async () => {
  endAnswer = { result: { data: true } };
  const dashboard = await openDashboard();
  await endKayak(dashboard);
  await act(() => cache.fetchInfiniteQuery(dashboard.current.history));
  const address = decodeURIComponent(jest.mocked(fetch).mock.lastCall?.[0] as string);
  expect(address).toContain('"completed"');
  expect(address).not.toContain('cursor');
});

test.each([
  { when: 'the server refuses', answer: refusal, history: fullHistory },
  { when: 'no history was loaded', answer: refusal, history: undefined },
  { when: 'there is no network', answer: 'no network' as const, history: fullHistory },
])('a failed end leaves everything as it was when $when', async ({ answer, history }) => {
  endAnswer = answer;
  const dashboard = await openDashboard();
  const { activeKey, historyKey, statsKey } = dashboard.current;
  cache.setQueryData(historyKey, history);
  cache.setQueryData(statsKey, { total_ended_rentals: 4 });
  act(() => onlineManager.setOnline(answer !== 'no network'));

  expect(await endKayak(dashboard)).toMatch(/Not here|connectedtotheinternet/);

  expect(cache.getQueryData(activeKey)?.data).toEqual([kayak, bike]);
  expect(cache.getQueryData(statsKey)).toEqual({ total_ended_rentals: 4 });
  expect(cache.getQueryData(historyKey)).toEqual(history);
});

const startInput = {
  language: 'de-AT',
  body: { hardware_id: 'H1', user_id: '', unlock_hardware: false, retry_pending_charges: true },
} as const;

test.each<{ when: string; answer: typeof startAnswer }>([
  { when: 'the server answers', answer: { result: { data: scooter } } },
  { when: 'the answer is lost', answer: 'no network' },
  {
    when: 'the server fails without an error type',
    answer: { error: { message: 'Timed out', code: -32603, data: {} } },
  },
  {
    when: 'a second try is refused as a conflict',
    answer: { error: { message: 'already being started', code: -32009, data: {} } },
  },
])('a started rental comes first in the list when $when', async ({ answer }) => {
  startAnswer = answer;
  const dashboard = await openDashboard();

  await act(() => dashboard.current.start.mutateAsync(startInput));

  expect(cache.getQueryData(dashboard.current.activeKey)?.data).toEqual([scooter, kayak, bike]);
});

test('a refusal with an error type counts, even if the unit is among the running rentals', async () => {
  startAnswer = { error: { message: '[CARD_DECLINED] No money', code: -32603, data: {} } };
  const { start } = (await openDashboard()).current;
  const outcome = await act(() => start.mutateAsync(startInput).catch(String));
  expect(outcome).toContain('No money');
});

test('a unit that another phone of the account rides is not taken over if only `startTime` says since when', async () => {
  startAnswer = { error: { message: 'already being started', code: -32009, data: {} } };
  const { start } = (await openDashboard()).current;
  running = [{ id: 'ride', hardware: { id: 'H2' }, startTime: '2020-03-03T10:00:00Z' }];
  const body = { ...startInput.body, hardware_id: 'H2' };
  jest.useFakeTimers();
  const outcome = start.mutateAsync({ ...startInput, body }).catch(String);
  await act(() => jest.advanceTimersByTimeAsync(5_000));
  expect(await outcome).toContain('already being started');
  jest.useRealTimers();
});

test('a start without a rental fails within seconds, but a rental that begins later still shows', async () => {
  startAnswer = { result: { data: null } };
  const dashboard = await openDashboard();
  jest.useFakeTimers();
  jest.mocked(fetch).mockReturnValueOnce(new Promise(() => {}));
  void cache.invalidateQueries();
  await act(() => jest.advanceTimersByTimeAsync(0));
  const body = { ...startInput.body, hardware_id: 'H2' };
  const failure = dashboard.current.start
    .mutateAsync({ ...startInput, body })
    .catch((error: Error) => error.message);
  await act(() => jest.advanceTimersByTimeAsync(5_000));
  expect(await failure).toContain('connectedtotheinternet');

  running = [{ id: 'late' }, ...running];
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  expect(dashboard.current.active?.[0]).toEqual({ id: 'late' });
  jest.useRealTimers();
});
