import AsyncStorage from '@react-native-async-storage/async-storage';
import { notifyManager, useQueryClient, type QueryClient } from '@tanstack/react-query';
import { act, cleanup, renderHook, waitFor } from '@testing-library/react-native';

import { Analytics } from '@/services/analytics';
import { ProceduresProvider } from '@/services/procedures';

import { retrievePaymentOptionSelection } from './card-sheet/CardSheet';
import { isSameCard, usePaymentMethods } from './usePaymentMethods';

jest.mock('./card-sheet/CardSheet', () => ({ retrievePaymentOptionSelection: jest.fn() }));
jest.mock('@/services/auth', () => ({ useAuth: () => ({ user: mockRider }) }));
jest.mock('@react-native-community/netinfo', () => ({
  configure: jest.fn(),
  addEventListener: jest.fn(),
}));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

const mockRider = { phone: '5550100', userToken: 'T' };
const user = { phone: '5550100', userToken: 'T', metadata: { stripeCustomerId: 'cus_1' } };
const track = jest.spyOn(Analytics, 'track').mockResolvedValue();
const events = () => track.mock.calls.map(([name]) => name);
const askStripe = jest.mocked(retrievePaymentOptionSelection);

const intent = { status: 200, message: { client_secret: 'secret', customer: 'cus_1' } };
let setupIntent: object;
let keysIssued: number;
let cache: QueryClient;

beforeAll(() => notifyManager.setNotifyFunction(act));
beforeEach(async () => {
  await AsyncStorage.clear();
  track.mockClear();
  askStripe.mockReset().mockResolvedValue({});
  setupIntent = intent;
  keysIssued = 0;
  global.fetch = jest.fn(async (address: string) => {
    if (address.endsWith('/billing/setupintent')) return Response.json(setupIntent);
    return Response.json([{ result: { data: { ephemeralKey: `key ${++keysIssued}` } } }]);
  }) as unknown as typeof fetch;
});

afterEach(() => {
  cleanup();
  cache.clear();
});

async function open(rider = user) {
  function useCards() {
    cache = useQueryClient();
    return usePaymentMethods(rider);
  }
  const { result } = renderHook(useCards, { wrapper: ProceduresProvider });
  await waitFor(() => {
    expect(result.current.isChoiceKnown).toBe(true);
    expect(cache.isMutating()).toBe(0);
  });
  return result;
}

test('the sheet reuses its key, unless a new one is asked for or an hour has passed', async () => {
  const payment = await open();
  expect(await act(() => payment.current.initializePaymentSheet())).toBe(true);
  expect(payment.current).toMatchObject({
    loading: false,
    customerSheet: true,
    paramsStripe: { paymentIntent: 'secret', ephemeralKey: 'key 1', customer: 'cus_1' },
  });

  await act(() => payment.current.reInitializePaymentSheet());
  expect(payment.current.paramsStripe?.ephemeralKey).toBe('key 2');

  const inAnHour = Date.now() + 3_600_000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(inAnHour);
  await act(() => payment.current.initializePaymentSheet());
  clock.mockRestore();
  expect(payment.current.paramsStripe?.ephemeralKey).toBe('key 3');
});

test('without a set-up intent no sheet opens', async () => {
  const payment = await open();
  setupIntent = { status: 400, message: 'No such customer' };
  expect(await act(() => payment.current.initializePaymentSheet())).toBe(false);
  expect(payment.current).toMatchObject({ loading: false, customerSheet: false });
  expect(events()).toEqual(['Payment Card Setup Warning', 'Payment Sheet Fetch Error']);
});

const remembered = { image: 'old', label: '•••• 1111' };
const chosen = { image: 'new', label: '•••• 2222', id: 'pm_2', brand: 'Visa' };
const { image, label } = chosen;

test.each([
  {
    stripe: 'knows the choice',
    answer: () =>
      Promise.resolve({
        paymentOption: { image, label },
        paymentMethod: { id: 'pm_2', Card: { brand: 'Visa' } },
      }),
    choice: chosen,
    tracked: [],
  },
  {
    stripe: 'knows of none',
    answer: () => Promise.resolve({}),
    choice: remembered,
    tracked: [],
  },
  {
    stripe: 'returns an error',
    answer: () => Promise.resolve({ error: { code: 'Failed', message: 'No sheet yet' } }),
    choice: remembered,
    tracked: ['Payment Option Retrieval Error'],
  },
  {
    stripe: 'fails',
    answer: () => Promise.reject(new Error('?')),
    choice: remembered,
    tracked: ['Payment Option Retrieval Error'],
  },
])('when Stripe $stripe, the last choice is $choice', async row => {
  await AsyncStorage.setItem('lastSelectedPaymentMethod', JSON.stringify(remembered));
  askStripe.mockImplementation(row.answer);
  const payment = await open();
  expect(payment.current.paymentOption).toEqual(row.choice);
  const stored = await AsyncStorage.getItem('lastSelectedPaymentMethod');
  expect(JSON.parse(stored ?? '')).toEqual(row.choice);
  expect(events()).toEqual(row.tracked);
});

test.each([
  { remembered: { image: '', label: '•••• 1111', id: 'pm_1' }, is: true },
  { remembered: { image: '', label: '•••• 1111', id: 'pm_of_another_rider' }, is: false },
  { remembered: { image: '', label: '•••• 1111' }, is: true },
  { remembered: { image: '', label: '•••• 4242' }, is: false },
])("a remembered $remembered is the rider's card: $is", row => {
  expect(isSameCard(row.remembered, { id: 'pm_1', card: { last4: '1111' } })).toBe(row.is);
});

test('nothing is requested for a rider who has no customer id at Stripe', async () => {
  await open({ ...user, metadata: {} } as typeof user);
  expect(keysIssued).toBe(0);
  expect(askStripe).not.toHaveBeenCalled();
});
