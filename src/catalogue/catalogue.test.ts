import { hardwareRecord, rentalRecord } from '../../sandbox/answers/records';
import { createWorld } from '../../sandbox/world';
import { runningRentalId } from '../../sandbox/world/rentals';
import { freeUnitGid, type KindCode, kindCodes } from '../../sandbox/world/units';
import {
  endRentalConfigs,
  getEndRentalConfig,
  getEndRentalConfigByHardware,
  getHardwareProductToEndRentalConfig,
  getHardwareSupportsBluetooth,
  getHardwareVendorIdToEndRentalConfig,
} from './endRentalConfigs';
import {
  getHardwareProductToStartRentalConfig,
  getStartRentalConfig,
  getStartRentalConfigByHardware,
} from './startRentalConfigs';

jest.mock('@/services/analytics/Analytics');

const byServer = 'startRental unlockHardware';
const byPhone = 'prepare startRental connectBluetooth complete';
const openedAgain = 'swingLock returnedBikeRoom tHandleLock photo';

type Rental = [startProduct: string, startActions: string, endProduct: string, returnSteps: string];

const expectedRentals: Record<KindCode, Rental> = {
  kayak: ['kayak', `${byServer} complete`, 'kayak', 'damageReport returned doorIsLock photo'],

  'axa-lock': [
    'axa lock',
    'startRental connectBluetooth complete',
    'axa lock',
    'location ringLock cableLock photo',
  ],
  'axa-lock-v2': ['axa lock v2', byPhone, 'axa lock v2', 'location ringLock cableLock photo'],
  'kingmeter-bike': [
    'kingmeter bike',
    `prepare ${byServer} complete`,
    'kingmeter bike',
    'location rackLock photo',
  ],
  'omni-obl2': ['omni obl2', byPhone, 'omni obl2', 'unlockOmniPadlock lockOmniPadlock'],
  'omni-oc32': ['omni oc32', byPhone, 'omni oc32', 'unlockOmniPadlock lockOmniPadlock'],
  'omni-ogb1': ['omni ogb1', byPhone, 'omni ogb1', 'unlockOmniPadlock lockOmniPadlock'],
  'omni-no-cable': [
    'oc32 omni lock (bike)',
    byServer,
    'omni no cable',
    'location ringLockOmniNoCable photo',
  ],
  'acton-nexus': ['acton nexus (bike)', byServer, 'acton nexus (bike)', 'location photo'],
  'oc32-omni-lock': ['oc32 omni lock (bike)', byServer, 'oc32 omni lock (bike)', 'location photo'],
  'acton-m-pro': ['acton m pro', byServer, 'acton m pro', 'location photo'],
  'okai-scooter': ['okai scooter', byServer, 'okai scooter', 'location photo'],

  'noke-padlock': [
    'noke hd padlock',
    'startRental unlockHardwareNoke',
    'noke hd padlock',
    'padlock returnedBikeRoom lockPadlock photo',
  ],
  swing: [
    'swing',
    'startRental unlockHardwareSwing',
    'swing',
    'swingLock returnedBikeRoom lockSwingLock photo',
  ],
  't-handle': ['t-handle', byPhone, 't-handle lock', openedAgain],
  'on-bike-lock': ['on-bike lock', byPhone, 'onbike lock', openedAgain],
  'on-bike-share-lock': ['on bike share lock', byPhone, 'on bike share lock', 'swingLock photo'],
  'triteq-board': ['triteq controller board', byPhone, 'triteq controller board', openedAgain],
  'velkaro-board': ['velkaro controller board', byPhone, 'velkaro controller board', openedAgain],
  'bike-room': ['bike room', byPhone, 'bike room', 'returnedBikeRoom'],
  'bike-rack': ['t-handle', byPhone, 't-handle lock', openedAgain],
  'shared-wall': ['velkaro controller board', byPhone, 'velkaro controller board', openedAgain],

  cornhole: fromLocker('cornhole'),
  'table-tennis': fromLocker('table tennis'),
  'bocce-ball': fromLocker('bocce ball'),
  'disc-golf': fromLocker('disc golf'),
  volleyball: fromLocker('volleyball'),
  pickleball: fromLocker('pickleball'),
  putting: fromLocker('putting'),

  hovercraft: fromLocker('kayak'),
  'beach-chair': fromLocker('kayak'),
};

function fromLocker(product: string): Rental {
  return [product, `${byServer} complete`, product, 'returned doorIsLock photo'];
}

test('every kind of hardware has the start and the return that fit its lock', () => {
  const now = new Date();
  const world = createWorld(now);
  const context = {
    world,
    now,
    redeemCaptchaToken: () => true,
    uploadUrl: String,
    fileUrl: String,
    hasFile: () => true,
  };

  const found = kindCodes.map(code => {
    const [unit] = world.units.filter(({ gid }) => gid === freeUnitGid(code));
    const [rental] = world.rentals.filter(({ id }) => id === runningRentalId(code));
    const hardware = unit && hardwareRecord(unit, world, context);
    const rented = rental && rentalRecord(rental, world, context).hardware;
    if (!hardware || !rented) throw new Error(`The sandbox has no ${code} for rent or in use`);

    const { unlockingProcess } = getStartRentalConfigByHardware(hardware);
    return [
      code,
      [
        getHardwareProductToStartRentalConfig(hardware),
        unlockingProcess.steps.map(({ action }) => action).join(' '),
        getHardwareProductToEndRentalConfig(rented),
        getEndRentalConfigByHardware(rented)
          .steps.map(({ id }) => id)
          .join(' '),
      ],
    ];
  });

  expect(Object.fromEntries(found)).toEqual(expectedRentals);
});

test('nothing comes after the photo that ends the rental', () => {
  const returns = Object.values(endRentalConfigs);
  const beforeTheEnd = returns.flatMap(({ steps }) => steps.slice(0, -1));
  expect(beforeTheEnd.map(({ id }) => id)).not.toContain('photo');
});

test('the steps of one return can be changed without changing those of the next', () => {
  const hardware = { hardware_product_name: 'Okai Scooter' };
  const before = JSON.stringify(getEndRentalConfigByHardware(hardware));

  const { steps } = getEndRentalConfigByHardware(hardware);
  for (const step of steps) {
    step.preCompleted = true;
    step.dependsOn?.push('voucher');
    if (step.props) step.props.mustShowIcon = false;
  }
  steps.pop();

  expect(JSON.stringify(getEndRentalConfigByHardware(hardware))).toBe(before);
});

test('a product is found whatever the case of its name, and an unknown one counts as a kayak', () => {
  expect(getStartRentalConfig('Swing').unlockingProcess.bleHandler).toBe('velkaro');
  expect(getEndRentalConfig('Bike ROOM').steps).toHaveLength(1);

  for (const name of ['Swing 2', 'constructor', '', undefined]) {
    expect(getStartRentalConfig(name)).toBe(getStartRentalConfig('kayak'));
    expect(getEndRentalConfig(name).steps).toHaveLength(3);
  }
});

test.each([
  ['Noke HD Padlock', true, true, '/noke/startRental/[id]'],
  ['Triteq Controller Board', true, true, undefined],
  ['AXA Lock', true, false, undefined],
  ['Okai Scooter', false, false, undefined],
  ['Hovercraft', false, false, undefined],
])('%s needs Bluetooth: %s, a screen of its own: %s', (name, bluetooth, customUnlockFlow, url) => {
  expect(getHardwareSupportsBluetooth({ hardware_product_name: name })).toEqual({
    requiresBluetooth: bluetooth,
    customUnlockFlow,
    urlCustomFlow: url,
  });
});

test('a lock without a vendor id gives an empty text, unknown hardware gives null', () => {
  const vendorIdOf = (name: string) =>
    getHardwareVendorIdToEndRentalConfig({ hardware_product_name: name });

  expect([vendorIdOf('Swing'), vendorIdOf('Hovercraft')]).toEqual(['', null]);
});
