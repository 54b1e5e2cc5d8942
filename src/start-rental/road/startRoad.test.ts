import type { Hardware } from '@/services/records';
import { settings } from '@/services/settings';

import { tutorialIsSeen, walk } from './startRoad';
import type { Surroundings, Trip } from './trip';

jest.mock('@/services/analytics');

const kayak: Hardware = {
  id: 'H1',
  old_id: 7,
  system_gid: 'S1',
  hardware_product: { name: 'Kayak' },
};
const axaBike = bikeWith({ hardware_product_name: 'AXA Lock', vendor_id: 'AXA-1' });
const padlock: Hardware = { ...kayak, hardware_product: { name: 'Noke HD Padlock' }, mac: 'C4' };

function bikeWith(lock: object): Hardware {
  return { ...kayak, hardware_product: { name: 'City Bike' }, children: [lock] };
}

const thisMonth = new Date();
const visa = {
  id: 'pm_1',
  card: {
    funding: 'credit',
    exp_year: thisMonth.getFullYear(),
    exp_month: thisMonth.getMonth() + 1,
  },
};
const lastMonth = new Date(thisMonth.getFullYear(), thisMonth.getMonth() - 1);
const expired = { exp_year: lastMonth.getFullYear(), exp_month: lastMonth.getMonth() + 1 };

/** A rider who has chosen everything, in a system that wants a card and a position. */
const trip: Trip = {
  rider: { phone: '5550100', userToken: 'T', metadata: { id: 'U1', stripeCustomerId: 'cus_1' } },
  unit: kayak,
  system: { gid: 'S1', requireCreditCard: true, use_user_device_gps: true },
  rates: [{ gid: 'R1' }, { gid: 'R2' }],
  rateId: 'R1',
  holdsNetwork: false,
  card: { id: 'pm_1', image: 'visa', label: '4242' },
  usualCard: () => undefined,
  tutorial: [{}],
  hasSeenTutorial: true,
  hasAgreedToTerms: true,
};

function around(changes: Partial<Surroundings> = {}) {
  const granted = { status: 'granted', canAskAgain: false, needsSettings: false } as const;
  return {
    isWanted: () => true,
    allowLocation: jest.fn(async () => ({ success: true, result: granted })),
    startTracking: jest.fn(async () => {}),
    findPosition: jest.fn(async () => ({ latitude: 44.5, longitude: -73.2 })),
    allowBluetooth: async () => true,
    loadChoices: async () => ({}),
    fetchCards: async () => [visa],
    fetchTerms: async () => '<p>Ride with care</p>',
    isUnitTaken: async () => false,
    fetchHeldNetwork: async () => undefined,
    buyMembership: jest.fn(async () => ({ id: 'UM1' })),
    ...changes,
  };
}

const denied = { status: 'denied', canAskAgain: false, needsSettings: true } as const;
const noBluetooth = { allowBluetooth: async () => false };
const network = { membershipId: settings.VEXO_ID };

type Row = {
  when: string;
  trip?: Partial<Trip>;
  around?: Partial<Surroundings>;
  stop?: object;
};

test.each<Row>([
  { when: 'all is well' },
  {
    when: 'no rate is chosen',
    trip: { rateId: undefined },
    stop: { show: 'rates' },
  },
  {
    when: 'the chosen rate is replaced meanwhile',
    around: { loadChoices: async () => ({ rateId: undefined }) },
    stop: { show: 'rates' },
  },
  {
    when: 'the system chooses the rate',
    trip: { rateId: undefined, system: { ...trip.system, use_dynamic_pricing: true } },
  },
  {
    when: 'the position is refused',
    around: { allowLocation: async () => ({ success: false, result: denied }) },
    stop: { show: 'location help', permission: denied },
  },
  { when: 'a kayak is rented without Bluetooth', around: noBluetooth },
  {
    when: 'a lock with keys needs Bluetooth',
    trip: { unit: axaBike },
    around: noBluetooth,
    stop: { show: 'bluetooth help' },
  },
  {
    when: 'a lock with an address alone needs Bluetooth',
    trip: { unit: bikeWith({ hardware_product_name: 'T-Handle', mac: 'C4' }) },
    around: noBluetooth,
    stop: { show: 'bluetooth help' },
  },
  {
    when: 'a padlock needs Bluetooth',
    trip: { unit: padlock },
    around: noBluetooth,
    stop: { show: 'bluetooth help' },
  },
  {
    when: 'the account has no card',
    around: { fetchCards: async () => [] },
    stop: { reason: expect.stringContaining('No payment methods found') },
  },
  {
    when: 'the chosen card is gone',
    trip: { card: undefined },
    stop: { reason: expect.stringContaining('no longer available') },
  },
  {
    when: 'the card is prepaid',
    around: { fetchCards: async () => [{ ...visa, card: { ...visa.card, funding: 'prepaid' } }] },
    stop: { reason: expect.stringContaining('Prepaid cards are not accepted') },
  },
  {
    when: 'the card ended last month',
    around: { fetchCards: async () => [{ ...visa, card: { ...visa.card, ...expired } }] },
    stop: { reason: expect.stringContaining('expired') },
  },
  {
    when: 'no card is needed',
    trip: { card: undefined, system: {} },
    around: { fetchCards: async () => [] },
  },
  { when: 'the tutorial is new', trip: { hasSeenTutorial: false }, stop: { show: 'tutorial' } },
  {
    when: 'the tutorial comes before every rental',
    trip: { system: { ...trip.system, always_show_rental_tutorial: true } },
    stop: { show: 'tutorial' },
  },
  { when: 'the terms are new', trip: { hasAgreedToTerms: false }, stop: { show: 'terms' } },
  {
    when: 'the system has no terms',
    trip: { hasAgreedToTerms: false },
    around: { fetchTerms: async () => null },
  },
  {
    when: 'somebody has taken the unit for which the rider would join',
    trip: network,
    around: { isUnitTaken: async () => true },
    stop: { show: 'nothing' },
  },
  {
    when: 'a membership has been paid, and the answer got lost',
    trip: network,
    around: {
      buyMembership: () => Promise.reject(new Error('no answer')),
      fetchHeldNetwork: jest
        .fn()
        .mockResolvedValueOnce(undefined)
        .mockResolvedValueOnce({ id: 'UM1', active: true }),
    },
  },
  {
    when: 'the payment of a membership is refused',
    trip: network,
    around: { buyMembership: () => Promise.reject(new Error('declined')) },
    stop: { show: 'error', title: 'Membership Payment Failed' },
  },
  {
    when: 'a membership is not given',
    trip: network,
    around: { buyMembership: async () => ({}) },
    stop: { show: 'error', message: 'The membership could not be added at this time' },
  },
  {
    when: 'a membership turns out to be held',
    trip: network,
    around: { buyMembership: async () => ({ error_type: 'duplicate' }) },
  },
  {
    when: 'the cards come later than the press',
    trip: {
      card: undefined,
      usualCard: ([first]) => ({ id: first?.id, image: '', label: '4242' }),
    },
  },
  {
    when: 'the phone finds no position',
    around: { findPosition: () => Promise.reject(new Error('no fix')) },
    stop: { show: 'error', message: 'An error occurred. Please try again later' },
  },
])('when $when', async ({ trip: changes, around: other, stop }) => {
  const answer = await walk({ ...trip, ...changes }, around(other));
  if (stop) expect(answer.stop).toMatchObject(stop);
  else expect(answer.stop).toBeUndefined();
});

test('after the tutorial the road goes on behind it, and buys and measures once', async () => {
  const surroundings = around();
  const { trip: found } = await walk({ ...trip, ...network }, surroundings, tutorialIsSeen);
  expect(found).toMatchObject({ holdsNetwork: true, position: { latitude: 44.5 } });
  expect(surroundings.startTracking).not.toHaveBeenCalled();

  await walk(found, surroundings);
  expect(surroundings.buyMembership).toHaveBeenCalledTimes(1);
});

test.each([
  { when: 'the position is found', findPosition: async () => ({ latitude: 1, longitude: 1 }) },
  { when: 'none is found', findPosition: () => Promise.reject(new Error('no fix')) },
])(
  'a start that is called off until $when buys nothing and says nothing',
  async ({ findPosition }) => {
    let isWanted = true;
    const surroundings = around({
      isWanted: () => isWanted,
      findPosition() {
        isWanted = false;
        return findPosition();
      },
    });
    const { stop } = await walk({ ...trip, ...network }, surroundings);
    expect(stop).toEqual({ show: 'nothing' });
    expect(surroundings.buyMembership).not.toHaveBeenCalled();
  },
);

test('nobody is asked for a position where the system needs none', async () => {
  const surroundings = around();
  const { trip: found } = await walk({ ...trip, system: {} }, surroundings);
  expect(found.position).toBeUndefined();
  expect(surroundings.allowLocation).not.toHaveBeenCalled();
});
