import type { Hardware } from '@/services/records';
import { settings } from '@/services/settings';
import { NoAnswerError } from '@/services/withTimeout';

import type { CheckServices, RentalDraft } from './rentalDraft.types';
import { requireTutorial, runRentChecks } from './rentChecks';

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
const draft: RentalDraft = {
  rider: { phone: '5550100', userToken: 'T', metadata: { id: 'U1', stripeCustomerId: 'cus_1' } },
  unit: kayak,
  system: { gid: 'S1', requireCreditCard: true, use_user_device_gps: true },
  rates: [{ gid: 'R1' }, { gid: 'R2' }],
  rateId: 'R1',
  hasVexo: false,
  card: { id: 'pm_1', image: 'visa', label: '4242' },
  findDefaultCard: ([first]) => first && { id: first.id, image: 'visa', label: '4242' },
  tutorial: [{}],
  hasSeenTutorial: true,
  hasAgreedToTerms: true,
};

function servicesWith(changes: Partial<CheckServices> = {}) {
  const granted = { status: 'granted', canAskAgain: false, needsSettings: false } as const;
  return {
    isStillWanted: () => true,
    allowLocation: jest.fn(async () => ({ success: true, result: granted })),
    startTracking: jest.fn(async () => {}),
    findPosition: jest.fn(async () => ({ latitude: 44.5, longitude: -73.2 })),
    allowBluetooth: async () => true,
    loadChoices: async () => ({}),
    fetchCards: async () => [visa],
    fetchTerms: async () => '<p>Ride with care</p>',
    isUnitTaken: async () => false,
    fetchHeldVexo: async () => undefined,
    buyMembership: jest.fn(async () => ({ id: 'UM1' })),
    ...changes,
  };
}

const denied = { status: 'denied', canAskAgain: false, needsSettings: true } as const;
const noBluetooth = { allowBluetooth: async () => false };
const withVexo = { membershipId: settings.VEXO_ID };

type Row = {
  when: string;
  draft?: Partial<RentalDraft>;
  services?: Partial<CheckServices>;
};

test.each<Row>([
  { when: 'every check passes' },
  {
    when: 'the system sets the rate',
    draft: { rateId: undefined, system: { ...draft.system, use_dynamic_pricing: true } },
  },
  { when: 'Bluetooth is off, but the unit is a kayak', services: noBluetooth },
  {
    when: 'the rider has no card and needs none',
    draft: { card: undefined, system: {} },
    services: { fetchCards: async () => [] },
  },
  {
    when: 'the cards load only after the press on "Rent"',
    draft: { card: undefined },
  },
  {
    when: 'the system has no terms',
    draft: { hasAgreedToTerms: false },
    services: { fetchTerms: async () => null },
  },
  {
    when: 'a membership was paid, but the answer got lost',
    draft: withVexo,
    services: {
      buyMembership: () => Promise.reject(new NoAnswerError()),
      fetchHeldVexo: jest
        .fn()
        .mockResolvedValueOnce(undefined)
        .mockResolvedValueOnce({ id: 'UM1', active: true }),
    },
  },
  {
    when: 'the rider turns out to hold the membership already',
    draft: withVexo,
    services: { buyMembership: async () => ({ error_type: 'duplicate' }) },
  },
])('a rental can start when $when', async ({ draft: changes, services }) => {
  const { blocker } = await runRentChecks({ ...draft, ...changes }, servicesWith(services));
  expect(blocker).toBeUndefined();
});

test.each<Row & { blocker: object }>([
  { when: 'no rate is chosen', draft: { rateId: undefined }, blocker: { show: 'rates' } },
  {
    when: 'the operator has just replaced the chosen rate',
    services: { loadChoices: async () => ({ rateId: undefined }) },
    blocker: { show: 'rates' },
  },
  {
    when: 'the rider does not allow the location',
    services: { allowLocation: async () => ({ success: false, result: denied }) },
    blocker: { show: 'location help', permission: denied },
  },
  {
    when: 'a lock with keys needs Bluetooth',
    draft: { unit: axaBike },
    services: noBluetooth,
    blocker: { show: 'bluetooth help' },
  },
  {
    when: 'a lock with an address alone needs Bluetooth',
    draft: { unit: bikeWith({ hardware_product_name: 'T-Handle', mac: 'C4' }) },
    services: noBluetooth,
    blocker: { show: 'bluetooth help' },
  },
  {
    when: 'a padlock needs Bluetooth',
    draft: { unit: padlock },
    services: noBluetooth,
    blocker: { show: 'bluetooth help' },
  },
  {
    when: 'the account has no card',
    services: { fetchCards: async () => [] },
    blocker: { reason: expect.stringContaining('No payment methods found') },
  },
  {
    when: 'the chosen card is gone',
    draft: { card: { id: 'pm_0', image: 'visa', label: '1881' } },
    blocker: { reason: expect.stringContaining('no longer available') },
  },
  {
    when: 'the card is prepaid',
    services: { fetchCards: async () => [{ ...visa, card: { ...visa.card, funding: 'prepaid' } }] },
    blocker: { reason: expect.stringContaining('Prepaid cards are not accepted') },
  },
  {
    when: 'the card expired last month',
    services: { fetchCards: async () => [{ ...visa, card: { ...visa.card, ...expired } }] },
    blocker: { reason: expect.stringContaining('expired') },
  },
  {
    when: 'the tutorial was not seen yet',
    draft: { hasSeenTutorial: false },
    blocker: { show: 'tutorial' },
  },
  {
    when: 'the system shows its tutorial before every rental',
    draft: { system: { ...draft.system, always_show_rental_tutorial: true } },
    blocker: { show: 'tutorial' },
  },
  {
    when: 'the terms were not agreed to yet',
    draft: { hasAgreedToTerms: false },
    blocker: { show: 'terms' },
  },
  {
    when: 'the phone finds no position',
    services: { findPosition: () => Promise.reject(new Error('no fix')) },
    blocker: { show: 'error', message: 'An error occurred. Please try again later' },
  },
  {
    when: 'somebody has taken the unit for which the rider would buy a membership',
    draft: withVexo,
    services: { isUnitTaken: async () => true },
    blocker: { show: 'nothing' },
  },
  {
    when: 'the payment of the membership is refused',
    draft: withVexo,
    services: { buyMembership: () => Promise.reject(new Error('declined')) },
    blocker: { show: 'error', title: 'Membership Payment Failed' },
  },
  {
    when: 'the server answers without a membership',
    draft: withVexo,
    services: { buyMembership: async () => ({}) },
    blocker: { show: 'error', message: 'The membership could not be added at this time' },
  },
])('a rental is blocked when $when', async ({ draft: changes, services, blocker }) => {
  const answer = await runRentChecks({ ...draft, ...changes }, servicesWith(services));
  expect(answer.blocker).toMatchObject(blocker);
});

test('after the tutorial, only the later checks run, and vexo is bought once', async () => {
  const services = servicesWith();
  const { draft: checked } = await runRentChecks(
    { ...draft, ...withVexo },
    services,
    requireTutorial,
  );
  expect(checked).toMatchObject({ hasVexo: true, position: { latitude: 44.5 } });
  expect(services.startTracking).not.toHaveBeenCalled();

  await runRentChecks(checked, services);
  expect(services.buyMembership).toHaveBeenCalledTimes(1);
});

test.each([
  { when: 'the position is found', findPosition: async () => ({ latitude: 1, longitude: 1 }) },
  { when: 'the search for it fails', findPosition: () => Promise.reject(new Error('no fix')) },
])(
  'a start that is cancelled before $when buys nothing and shows nothing',
  async ({ findPosition }) => {
    let isStillWanted = true;
    const services = servicesWith({
      isStillWanted: () => isStillWanted,
      findPosition() {
        isStillWanted = false;
        return findPosition();
      },
    });
    const { blocker } = await runRentChecks({ ...draft, ...withVexo }, services);
    expect(blocker).toEqual({ show: 'nothing' });
    expect(services.buyMembership).not.toHaveBeenCalled();
  },
);

test('nobody is asked for a position where the system needs none', async () => {
  const services = servicesWith();
  const { draft: checked } = await runRentChecks({ ...draft, system: {} }, services);
  expect(checked.position).toBeUndefined();
  expect(services.allowLocation).not.toHaveBeenCalled();
});
