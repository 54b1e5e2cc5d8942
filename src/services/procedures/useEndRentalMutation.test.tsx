import { onlineManager, useQuery, useQueryClient } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import type { Rental } from '@/services/records';

import { activeRentalsInput, completedRentalsInput, rentalStatsInput } from './inputs';
import { ProceduresProvider, useProcedures } from './ProceduresProvider';
import { useEndRentalMutation } from './useEndRentalMutation';
import { useStartRentalMutation } from './useStartRentalMutation';

const user = { phone: '5550100', userToken: 'token', metadata: {} };
jest.mock('@react-native-community/netinfo', () => ({ addEventListener: jest.fn() }));
jest.mock('@/services/auth', () => ({ useAuth: () => ({ user }) }));
jest.mock('@/localisation', () => ({ i18n: { language: 'de-AT' } }));

const kayak: Rental = { id: 'kayak', status: 'active' };
const bike: Rental = { id: 'bike', status: 'active' };
const scooter: Rental = { id: 'scooter', status: 'completed' };
const endedKayak = { id: 'kayak', status: 'completed', endTime: expect.any(String) };

type Answer = { result: { data: unknown } } | { error: object };
let endAnswer: Answer | 'no network';
let activeOnServer: Rental[];

beforeEach(() => {
  activeOnServer = [kayak, bike];
  global.fetch = jest.fn((address: string) => {
    const procedure = new URL(address).pathname.split('/').pop();
    if (procedure === 'rental') return reply({ result: { data: { data: activeOnServer } } });
    if (procedure === 'startRental') return reply({ result: { data: scooter } });
    return endAnswer === 'no network'
      ? Promise.reject(new Error('Network request failed'))
      : reply(endAnswer);
  }) as unknown as typeof fetch;
});
afterEach(() => onlineManager.setOnline(true));

const reply = (answer: Answer) => Promise.resolve(new Response(JSON.stringify([answer])));

/** The dashboard with its active rentals on screen, and the rider's two actions. */
async function openDashboard() {
  const { result } = await renderHook(
    () => {
      const procedures = useProcedures();
      const cache = useQueryClient();
      const activeOptions = procedures.rental.queryOptions(activeRentalsInput(user));
      const historyKey = procedures.rental.infiniteQueryKey(completedRentalsInput(user));
      const statsKey = procedures.getRentalStats.queryKey(rentalStatsInput(user, 'de-AT'));
      return {
        active: useQuery(activeOptions).data?.data,
        start: useStartRentalMutation(),
        end: useEndRentalMutation(kayak),
        keepHistory: (...rentals: Rental[]) =>
          cache.setQueryData(historyKey, {
            pages: [{ data: rentals, nextCursor: 'next' }, { data: [] }],
            pageParams: [null, 'next'],
          }),
        keepCount: (total_ended_rentals: number) =>
          cache.setQueryData(statsKey, { total_ended_rentals }),
        history: () => cache.getQueryData(historyKey),
        stats: () => cache.getQueryData(statsKey),
      };
    },
    { wrapper: ProceduresProvider },
  );
  await waitFor(() => expect(result.current.active).toEqual([kayak, bike]));
  return result;
}

type Dashboard = Awaited<ReturnType<typeof openDashboard>>;

function endKayak(dashboard: Dashboard) {
  const input = { phone: '', token: '', rental_id: 'kayak', body: { type: 'user' } } as const;
  return act(() => dashboard.current.end.mutateAsync(input).catch((error: Error) => error.message));
}

test('an ended rental moves from the active list to the history', async () => {
  endAnswer = { result: { data: true } };
  const dashboard = await openDashboard();
  dashboard.current.keepHistory(scooter);
  dashboard.current.keepCount(4);

  await endKayak(dashboard);

  expect(dashboard.current.active).toEqual([bike]);
  expect(dashboard.current.stats()).toEqual({ total_ended_rentals: 5, isOptimisticUpdate: true });
  expect(dashboard.current.history()?.pages).toEqual([
    { data: [endedKayak, scooter], nextCursor: 'next' },
    { data: [] },
  ]);
});

test('an empty history gets one page with the ended rental; a conflict takes nothing back', async () => {
  endAnswer = { error: { message: 'Busy', code: -32009, data: { code: 'CONFLICT' } } };
  const dashboard = await openDashboard();

  expect(await endKayak(dashboard)).toBe('Busy');

  expect(dashboard.current.active).toEqual([bike]);
  expect(dashboard.current.history()).toEqual({
    pages: [{ data: [endedKayak], nextCursor: null }],
    pageParams: [null],
  });
});

test.each([
  {
    when: 'the server refuses',
    answer: { error: { message: 'Not here', code: -32600, data: {} } },
  },
  { when: 'there is no network', answer: 'no network' as const },
])('everything is as before when $when', async ({ answer }) => {
  endAnswer = answer;
  const dashboard = await openDashboard();
  dashboard.current.keepCount(4);
  dashboard.current.keepHistory(scooter);
  const before = dashboard.current.history();
  onlineManager.setOnline(answer !== 'no network');

  expect(await endKayak(dashboard)).toMatch(/Not here|Network request failed/);

  expect(dashboard.current.active).toEqual([kayak, bike]);
  expect(dashboard.current.stats()).toEqual({ total_ended_rentals: 4 });
  expect(dashboard.current.history()).toEqual(before);
});

test('a refused end leaves no history where there was none', async () => {
  endAnswer = { error: { message: 'Not here', code: -32600, data: {} } };
  const dashboard = await openDashboard();

  await endKayak(dashboard);

  expect(dashboard.current.history()).toBeUndefined();
});

test('a started rental comes first', async () => {
  const dashboard = await openDashboard();
  const body = {
    hardware_id: '',
    user_id: '',
    unlock_hardware: false,
    retry_pending_charges: true,
  } as const;

  await act(() =>
    dashboard.current.start.mutateAsync({ phone: '', token: '', language: 'de-AT', body }),
  );

  expect(dashboard.current.active).toEqual([scooter, kayak, bike]);
});
