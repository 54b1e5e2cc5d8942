import type { StepId } from '@/catalogue/endRental.types';
import { endRentalConfigs } from '@/catalogue/endRentalConfigs';
import { Analytics } from '@/services/analytics';
import { simulatedPhone } from '@/services/phone/simulatedPhone';

import { type LockStepOptions, startLockStep } from './startLockStep';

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

/** What the lock was told and the screen heard, each with its second. */
let story: string[];
let stop: () => void;
const fetchKeys = jest.fn();

beforeEach(() => {
  jest.useFakeTimers({ now: 0 });
  simulatedPhone.reset();
  story = [];
  fetchKeys.mockReset().mockResolvedValue({ eKey: 'e', passKey: 'p', eKeyOptional: false });
  const commandLock = simulatedPhone.commandLock.bind(simulatedPhone);
  jest.spyOn(simulatedPhone, 'commandLock').mockImplementation((name, ...args) => {
    write(name);
    return commandLock(name, ...args);
  });
});
afterEach(() => {
  stop();
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const write = (what: string) => void story.push(`${Math.round(Date.now() / 1_000)} ${what}`);
const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1_000);

function start(
  product: keyof typeof endRentalConfigs,
  stepId: StepId,
  more: Partial<LockStepOptions> = {},
) {
  const step = endRentalConfigs[product].steps.find(({ id }) => id === stepId);
  if (!step) throw new Error(`${product} has no step ${stepId}`);
  const work = startLockStep({
    step,
    rental: { id: 'R1' },
    hardwareProduct: 'Bike 7',
    address: { resolvedMac: '', hardwareMac: 'MAC' },
    vendorId: 'V1',
    fetchKeys,
    rider: { phone: '+1', userToken: 'T' },
    lastReport: 'unknown',
    onDone: () => write('done'),
    onCameraClick: () => write('camera'),
    onError: (message, kind) => write(`${kind}: ${message}`),
    onBluetoothRefused: () => write('Bluetooth window'),
    onLockReached: () => write('push the lever'),
    ...more,
  });
  stop = () => work?.stop();
}

const unreachable = (lock: string, kind = 'info') =>
  `${kind}: Unable to communicate with the ${lock}. Make sure that you're close to it and try again.`;
const notClosed = 'bluethooth: It seems you did not close the lock properly. Please try again.';
const denied = 'bluethooth: Bluetooth permission denied';

describe('ring lock', () => {
  test('closes once the rider has pushed the lever', async () => {
    start('axa lock v2', 'ringLock');
    await seconds(60);
    expect(story).toEqual(['0 lock', '1 push the lever', '2 done']);
  });

  test('is still told to close when it reports an earlier opening', async () => {
    simulatedPhone.planLock('lock', 'refused', 'good');
    start('axa lock v2', 'ringLock');
    await seconds(1);
    simulatedPhone.reportLock('unlocked');
    await seconds(60);
    expect(story.slice(-3)).toEqual(['20 lock', '21 push the lever', '22 done']);
  });

  test('is told to close whatever lock was heard before', async () => {
    start('axa lock v2', 'ringLock', { lastReport: 'locked' });
    simulatedPhone.reportLock('locking');
    simulatedPhone.reportLock('locked');
    await seconds(60);
    expect(story).toEqual(['0 lock', '1 push the lever', '2 done']);
  });

  test('is tried four times with fresh keys, and a late answer still counts', async () => {
    simulatedPhone.planLock('lock', 'silent');
    start('axa lock v2', 'ringLock');
    await seconds(90);
    expect(story).toEqual([
      '0 lock',
      '20 lock',
      '40 lock',
      '60 lock',
      '80 disconnect',
      `80 ${unreachable('Bike 7')}`,
    ]);
    expect(fetchKeys).toHaveBeenCalledTimes(4);
    simulatedPhone.reportLock('locked');
    expect(story.at(-1)).toBe('90 done');
  });

  test.each([
    ['hangs between open and closed', 'locking', 16],
    ['its rider does not close', 'unlocked', 121],
  ])('one that %s is given up in the end', async (_, value, second) => {
    simulatedPhone.planLock('lock', [{ afterMs: 1_000, value }]);
    start('axa lock v2', 'ringLock');
    await seconds(130);
    expect(story.slice(-2)).toEqual([`${second} disconnect`, `${second} ${notClosed}`]);
  });

  test('asks again for Bluetooth and for keys', async () => {
    fetchKeys.mockRejectedValueOnce(new Error('Server is down'));
    start('axa lock v2', 'ringLock');
    await seconds(10);
    simulatedPhone.script({ permissions: { bluetoothConnect: 'blocked' } });
    await seconds(20);
    simulatedPhone.script({ permissions: { bluetoothConnect: 'granted' } });
    await seconds(20);
    expect(story).toEqual([
      `0 ${unreachable('Bike 7', 'bluethooth')}`,
      '20 Bluetooth window',
      `20 ${denied}`,
      '40 lock',
      '41 push the lever',
      '42 done',
    ]);
  });
});

test.each<[string, Parameters<typeof start>, string[]]>([
  [
    'a cable that was plugged in early completes its step at once',
    ['axa lock v2', 'cableLock', { lastReport: 'locked_with_plugin_locked' }],
    ['0 disconnect', '0 done', '0 camera'],
  ],
  ['a cable that cannot report is not waited for', ['axa lock', 'cableLock'], []],
  ['a dock gets no command', ['on bike share lock', 'swingLock'], []],
  [
    'an Omni lock opens, and is disconnected later',
    ['omni obl2', 'unlockOmniPadlock'],
    ['0 unlockOmni', '1 done', '11 disconnect'],
  ],
  [
    'an Omni lock without an address cannot be reached',
    ['omni obl2', 'unlockOmniPadlock', { address: { resolvedMac: '', hardwareMac: '' } }],
    [`0 ${unreachable('Omni lock')}`],
  ],
  [
    'a closed Omni lock leads to the photo',
    ['omni obl2', 'lockOmniPadlock'],
    ['0 checkOmniLockState', '1 done', '1 camera', '11 disconnect'],
  ],
  [
    'a closed padlock leads to the photo, but not by an earlier report',
    ['noke hd padlock', 'lockPadlock', { lastReport: 'locked' }],
    ['1 checkNokeLockState', '2 done', '2 camera'],
  ],
])('%s', async (_, args, expected) => {
  start(...args);
  await seconds(60);
  expect(story).toEqual(expected);
});

test('a cable is noticed though its lock has dropped the connection', async () => {
  simulatedPhone.planLock('connectAndGetState', 'refused', [
    { afterMs: 100, value: 'locked_with_plugin_locked' },
  ]);
  start('axa lock v2', 'cableLock');
  await seconds(60);
  expect(story).toEqual([
    '20 connectAndGetState',
    '40 connectAndGetState',
    '40 disconnect',
    '40 done',
    '40 camera',
  ]);
});

test('a padlock that cannot be asked is recorded, however late that shows', async () => {
  const track = jest.spyOn(Analytics, 'track').mockResolvedValue();
  jest.spyOn(simulatedPhone, 'commandLock').mockImplementation(async () => {
    await new Promise(resolve => setTimeout(resolve, 5_000));
    throw new Error('Out of reach');
  });
  start('noke hd padlock', 'lockPadlock');
  await seconds(10);
  expect(track).toHaveBeenCalledWith(
    'Noke Lock State Check Error',
    expect.objectContaining({ rental_id: 'R1', error_message: 'Out of reach' }),
  );
});

describe('unlocking', () => {
  test('a padlock is asked again with each report until it opens', async () => {
    simulatedPhone.planLock(
      'unlockNoke',
      [{ afterMs: 1_000, value: 'Noke Connected' }],
      [{ afterMs: 1_000, value: 'Noke Unlocked' }],
    );
    start('noke hd padlock', 'padlock');
    await seconds(60);
    expect(story).toEqual(['0 unlockNoke', '1 unlockNoke', '2 done', '12 disconnect']);
  });

  test.each<[string, Parameters<typeof simulatedPhone.planLock>[1]]>([
    ['never answers', 'silent'],
    ['answers, but stays closed', [{ afterMs: 60_000, value: 'Noke Locked' }]],
  ])('a padlock that %s, can be tried again once its rider had time', async (_, outcome) => {
    simulatedPhone.planLock('unlockNoke', outcome);
    start('noke hd padlock', 'padlock');
    await seconds(200);
    expect(story.slice(-2)).toEqual(['150 disconnect', `150 ${unreachable('Noke lock')}`]);
  });

  test('a padlock that is opened elsewhere is waited for', () => {
    const [padlock] = endRentalConfigs['noke hd padlock'].steps;
    if (!padlock) throw new Error('A padlock has no steps');
    start('noke hd padlock', 'padlock', { step: { ...padlock, lock: { does: 'await opening' } } });
    simulatedPhone.reportLock('Noke Unlocked');
    expect(story).toEqual(['0 done']);
  });

  test.each([
    ['silent', ['0 unlockVelkaro', '45 disconnect', `45 ${unreachable('Velkaro lock')}`]],
    ['refused', ['0 unlockVelkaro', `0 ${unreachable('Velkaro lock')}`]],
    ['timeout', ['0 unlockVelkaro', `3 ${unreachable('Velkaro lock')}`]],
  ] as const)(
    'a board whose command ends with "%s" is reported as out of reach',
    async (outcome, expected) => {
      simulatedPhone.planLock('unlockVelkaro', outcome);
      start('swing', 'swingLock');
      await seconds(60);
      expect(story).toEqual(expected);
    },
  );

  test('refused Bluetooth shows the window and offers a retry', async () => {
    simulatedPhone.script({ permissions: { bluetoothConnect: 'blocked' } });
    start('swing', 'swingLock');
    await seconds(1);
    expect(story).toEqual(['0 Bluetooth window', `0 ${denied}`]);
  });

  test('nothing happens after the screen has gone, but the disconnect that was due', async () => {
    start('swing', 'swingLock');
    await seconds(1);
    stop();
    simulatedPhone.planLock('unlockVelkaro', 'silent');
    start('swing', 'swingLock');
    await seconds(1);
    stop();
    simulatedPhone.reportLock('unlocked');
    await seconds(60);
    expect(story).toEqual(['0 unlockVelkaro', '1 done', '1 unlockVelkaro', '11 disconnect']);
  });
});
