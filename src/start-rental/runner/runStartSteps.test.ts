import { QueryClient, QueryObserver } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react-native';
import { router } from 'expo-router';

import type { StartRentalParams } from '@/rental/routes';
import { useMarkLockInUse } from '@/services/locks';
import { pause } from '@/services/pause';
import type { LockReaction } from '@/services/phone/simulatedLocks';
import { simulatedPhone } from '@/services/phone/simulatedPhone';
import { rentalReports } from '@/services/rental-reports';
import { NoAnswerError } from '@/services/withTimeout';

import { runStartSteps } from './runStartSteps';
import type { StartServices } from './startRun.types';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@/services/analytics/Analytics');
jest.mock('@/services/device/device', () => jest.requireActual('@/services/device/device.web'));
jest.mock('@/services/bluetooth/bluetooth', () =>
  jest.requireActual('@/services/bluetooth/bluetooth.web'),
);
jest.mock('@/services/permissions/phonePermissions', () =>
  jest.requireActual('@/services/permissions/phonePermissions.web'),
);
jest.mock('@/services/locks/LockModule', () =>
  jest.requireActual('@/services/locks/LockModule.web'),
);
jest.mock('@/services/app-state/onReturnToApp', () =>
  jest.requireActual('@/services/app-state/onReturnToApp.web'),
);
jest.mock('@/services/procedures', () => jest.requireActual('@/services/procedures/readErrors'));
jest.mock('@/shell/goHome', () => ({ goHome: jest.fn(tab => mockWrite(`home ${tab ?? '/'}`)) }));
jest.mock('expo-router', () => ({ router: { replace: jest.fn() } }));

let mockStory: string[];
const mockWrite = (what: string) =>
  void mockStory.push(`${(Date.now() / 1_000).toFixed(1)} ${what}`);

let stop: () => void;
const membership = jest.fn();
const userMembership = jest.fn();
const createRental = jest.fn<Promise<{ id: string; old_id: number }>, unknown[]>();
const unlockOldHardware = jest.fn();
const unlockBluetooth = jest.fn();

const services = {
  rider: { phone: '+1', userToken: 'T' },
  client: {
    membership: { query: membership },
    userMembership: { query: userMembership },
    unlockOldHardware: { mutate: unlockOldHardware },
    unlockBluetooth: { mutate: unlockBluetooth },
  },
  createRental,
  setRentalCreated: async () => {},
} as unknown as StartServices;

beforeEach(() => {
  jest.useFakeTimers({ now: 0 });
  simulatedPhone.reset();
  mockStory = [];
  createRental.mockReset().mockImplementation(async () => {
    mockWrite('rental');
    return { id: 'R1', old_id: 17 };
  });
  unlockOldHardware.mockReset().mockResolvedValue({});
  unlockBluetooth.mockReset().mockResolvedValue({ eKey: 'e', passKey: 'p', eKeyOptional: false });
  jest.mocked(router.replace).mockImplementation(place => {
    const { pathname, params } = place as { pathname: string; params: object };
    mockWrite(`${pathname} ${Object.values(params).join(' ')}`);
  });
});
afterEach(() => {
  stop();
  jest.useRealTimers();
});

const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1_000);

function start(product: string, params: Partial<StartRentalParams> = {}) {
  stop = runStartSteps(
    { hardware_id: 'H1', hardware_product_name: product, macAddress: 'MAC', ...params },
    services,
    {
      onState: mockWrite,
      onRental: () => {},
      onAttempt: () => {},
      onFailure: ({ mayHaveStarted, mayHaveOpened, errorType, message }) => {
        const result = mayHaveStarted ? 'may run' : mayHaveOpened ? 'may be open' : 'failed';
        mockWrite(`${result}: ${errorType ?? message}`);
      },
      onFailureOver: () => {},
      onDone: openNext => openNext(),
    },
  );
}

test.each([
  [
    'kayak',
    ['0.3 preparing', '0.3 rental', '0.3 unlocking', '0.3 unlocked', '1.8 ready'],
    '2.8 /startRentalCheck/[rental_id] R1 kayak',
  ],
  [
    'omni oc32',
    ['0.3 creating', '1.3 preparing', '1.3 rental', '1.3 unlocking', '2.1 unlocked', '3.6 ready'],
    '4.6 /startRentalCheck/[rental_id] R1 omni oc32',
  ],
  [
    'bike room',
    ['0.3 creating', '1.3 preparing', '1.3 rental', '1.3 unlocking', '2.1 unlocked', '3.6 ready'],
    '4.6 home /',
  ],
  [
    'noke hd padlock',
    ['0.3 preparing', '0.3 rental', '0.3 unlocking'],
    '0.3 /noke/startRental/[id] H1 R1',
  ],
  ['swing', ['0.3 preparing', '0.3 rental', '0.3 unlocking'], '0.3 /swing/startRental/[id] H1 R1'],
])(
  'the start of a %s shows each step, then opens the next screen',
  async (product, states, next) => {
    start(product);
    await seconds(60);
    expect(mockStory).toEqual([...states, next]);
  },
);

test.each<[string, string, string, LockReaction[]]>([
  ['a ring lock never answers', '49.3 failed: BLUETOOTH_MAX_ATTEMPTS', 'axa lock', ['silent']],
  ['a board never answers', '46.3 failed: BLUETOOTH_TIMEOUT', 'bike room', ['silent']],
  ['a board refuses', '1.3 failed: BLUETOOTH_UNLOCK_ERROR', 'bike room', ['refused']],
  ['an Omni lock is out of reach', '4.3 failed: BLUETOOTH_TIMEOUT', 'omni oc32', ['timeout']],
  [
    'a ring lock opens at the third attempt',
    '37.6 /startRentalCheck/[rental_id] R1 axa lock',
    'axa lock',
    ['silent', 'silent', 'good'],
  ],
])('when %s, the start ends with "%s"', async (_, end, product, answers) => {
  for (const command of ['unlock', 'unlockVelkaro', 'unlockOmni'] as const) {
    simulatedPhone.planLock(command, ...answers);
  }
  start(product);
  await seconds(90);
  expect(mockStory.at(-1)).toBe(end);
  expect(createRental).toHaveBeenCalledTimes(1);
  expect(unlockBluetooth.mock.calls.length).toBeLessThan(2);
});

test.each([
  ['axa lock', 'unlock'],
  ['bike room', 'unlockVelkaro'],
] as const)('the lock of the %s counts as unopened until it opens', async (product, command) => {
  simulatedPhone.planLock(command, 'silent');
  start(product);
  await seconds(5);
  const reportedAt = expect.any(Number);
  expect(await rentalReports.get('R1')).toEqual({ bleUnlockFailed: true, reportedAt });
  simulatedPhone.reportLock('unlocked');
  await seconds(1);
  expect(await rentalReports.get('R1')).toEqual({});
});

test('a padlock without a screen of its own is found by its address', async () => {
  simulatedPhone.planLock('unlockNoke', 'silent', 'good');
  start('bike room', { bleHandler: 'noke' });
  await seconds(50);
  expect(mockStory.at(-1)).toBe('46.3 failed: BLUETOOTH_TIMEOUT');
  stop();

  start('bike room', { bleHandler: 'noke' });
  await seconds(10);
  expect(mockStory.at(-1)).toMatch(/home \/$/);
});

test('a lock that opens after its failure continues the start, whatever it reports next', async () => {
  simulatedPhone.planLock('unlockVelkaro', 'timeout');
  start('bike room');
  await seconds(5);
  simulatedPhone.reportLock('unlocked');
  simulatedPhone.reportLock('locked');
  await seconds(5);
  expect(mockStory.slice(-4)).toEqual([
    '4.3 failed: BLUETOOTH_TIMEOUT',
    '5.0 unlocked',
    '6.5 ready',
    '7.5 home /',
  ]);
});

test('a phone that slept from the unlock until after the ride does not ask for the check', async () => {
  start('kayak');
  await seconds(1);
  jest.setSystemTime(20 * 60_000);
  await seconds(5);
  expect(mockStory.at(-1)).toMatch(/home \/$/);
});

test.each([
  ['before the lock was asked', 'failed', 1],
  ['while the lock was asked', 'may be open', 2],
])('if the phone slept %s, a silent locker "%s"', async (_, result, sleepsAfter) => {
  simulatedPhone.planLock('unlockVelkaro', 'silent');
  start('bike room');
  await seconds(sleepsAfter);
  jest.setSystemTime(Date.now() + 5_000);
  await seconds(60);
  expect(mockStory.at(-1)).toMatch(`${result}: BLUETOOTH_TIMEOUT`);
});

test('the lock opens once the rider has allowed Bluetooth in the settings', async () => {
  simulatedPhone.script({ permissions: { bluetoothConnect: 'blocked' } });
  start('bike room');
  await seconds(2);
  // This comes from another lock: the phone has not asked this one yet.
  simulatedPhone.reportLock('unlocked');
  simulatedPhone.script({ permissions: { bluetoothConnect: 'granted' } });
  simulatedPhone.emit('returnedToApp', undefined as never);
  await seconds(1);
  expect(mockStory.slice(-2)).toEqual(['1.3 failed: BLUETOOTH_PERMISSION_DENIED', '2.8 unlocked']);
});

test('nothing opens if the start is stopped while the phone checks Bluetooth', async () => {
  simulatedPhone.script({ permissions: { bluetoothConnect: 'blocked' } });
  start('bike room');
  await seconds(2);
  simulatedPhone.script({ permissions: { bluetoothConnect: 'granted' } });
  simulatedPhone.emit('returnedToApp', undefined as never);
  stop();
  await seconds(5);
  expect(simulatedPhone.calls('unlockVelkaro')).toEqual([]);
});

test('a start in the background leaves its lock alone while the rider works with another one', async () => {
  simulatedPhone.planLock('unlock', 'silent', 'good');
  const ownScreen = renderHook(() => useMarkLockInUse(true, 'H1'));
  start('axa lock');
  await seconds(1);
  ownScreen.unmount();
  const otherLock = renderHook(() => useMarkLockInUse(true, 'H2'));
  simulatedPhone.reportLock('unlocked');
  await seconds(60);
  expect(mockStory.at(-1)).toBe('0.3 unlocking');
  expect(simulatedPhone.calls('unlock')).toHaveLength(1);

  otherLock.unmount();
  await seconds(1);
  expect(mockStory.at(-1)).toBe('61.8 unlocked');
});

const neverAnswers = (call: jest.Mock) => call.mockRejectedValueOnce(new NoAnswerError());

test.each([
  [
    'failed: UNKNOWN_ERROR',
    { membership_id: 'M1' },
    () => [membership, userMembership].forEach(neverAnswers),
  ],
  [
    'failed: NO_CARD',
    {},
    () => createRental.mockRejectedValue(new Error('[NO_CARD] Your card was refused')),
  ],
  ['may run: UNKNOWN_ERROR', {}, () => neverAnswers(createRental)],
])('after "%s", nothing is unlocked', async (end, params, fail) => {
  fail();
  start('kayak', params);
  await seconds(10);
  expect(mockStory.slice(1)).toEqual([`0.3 ${end}`]);
  expect(unlockOldHardware).not.toHaveBeenCalled();
});

test('a phone that has slept neither rents nor opens a unit that its rider may have left', async () => {
  const sleep = () => jest.setSystemTime(Date.now() + 1_800_000);
  createRental.mockImplementation(async () => {
    sleep();
    return { id: 'R1', old_id: 17 };
  });
  start('kayak');
  await seconds(10);
  expect(mockStory.at(-1)).toMatch(/failed: Unable to unlock the hardware/);
  expect(unlockOldHardware).not.toHaveBeenCalled();
  stop();

  start('kayak');
  sleep();
  await seconds(10);
  expect(createRental).toHaveBeenCalledTimes(1);
});

test.each([true, false])(
  'a rental gets the perk of its membership; still sold: %s',
  async isSold => {
    const perk = (uuid: string, system_uuid: string, archived_on?: string) => ({
      uuid,
      system_uuid,
      archived_on,
    });
    const chosen = { perks: [perk('P1', 'S2'), perk('P2', 'S1', '2024'), perk('P3', 'S1')] };
    membership.mockResolvedValue({ data: isSold ? [chosen] : [] });
    userMembership.mockResolvedValue({ data: [{ membership: chosen }] });
    start('kayak', { membership_id: 'M1', system_id: 'S1' });
    await seconds(1);
    expect(createRental.mock.calls[0]).toMatchObject([{ body: { perk_id: 'P3' } }]);
  },
);

test('a start fails if somebody else is starting the same unit', async () => {
  createRental.mockRejectedValue(new Error('This rental is already being started'));
  start('kayak');
  await seconds(10);
  expect(mockStory).toEqual(['0.3 preparing', expect.stringMatching(/^0.3 failed: .*kayak/)]);
});

test('the home of an app that was closed and opened again hears of the rental, too', async () => {
  createRental.mockImplementation(async () => {
    await pause(5_000);
    return { id: 'R1', old_id: 17 };
  });
  start('kayak');
  await seconds(1);
  stop();

  const home = new QueryClient();
  home.mount();
  const loadRentals = jest.fn(async () => []);
  const query = new QueryObserver(home, { queryKey: ['rentals'], queryFn: loadRentals });
  const leaveHome = query.subscribe(() => {});
  await seconds(1);
  expect(loadRentals).toHaveBeenCalledTimes(1);
  await seconds(5);
  expect(loadRentals).toHaveBeenCalledTimes(2);
  leaveHome();
  home.unmount();
});

test('a stopped start opens no other screen and disconnects the lock', async () => {
  start('bike room');
  await seconds(2.2);
  stop();
  await seconds(60);
  expect(mockStory.at(-1)).toBe('2.1 unlocked');
  expect(simulatedPhone.calls('disconnect')).toHaveLength(1);
});
