import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import type { EndRentalConfig } from '@/catalogue/endRental.types';
import { endRentalConfigs } from '@/catalogue/endRentalConfigs';
import { axaLockBleFailure } from '@/catalogue/returns';
import { nokePadLockStart, tHandleStart } from '@/catalogue/unlocking';
import { simulatedPhone } from '@/services/phone/simulatedPhone';

import { EndRentalStepFactory } from './EndRentalStepFactory';
import { StepBar } from './frame/StepBar';
import { useStepFlow } from './useStepFlow';

jest.mock('expo-router', () => ({ useIsFocused: () => true }));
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
jest.mock('@/services/auth', () => ({
  useAuth: () => ({ user: { phone: '+1', userToken: 'T', metadata: {} } }),
}));
jest.mock('@/services/procedures', () => ({
  useProcedureClient: () => ({ unlockBluetooth: { mutate: async () => ({ eKey: 'e' }) } }),
}));
const mockIsExact = jest.fn(async () => true);
jest.mock('@/services/position', () => ({ position: { isExact: () => mockIsExact() } }));
jest.mock('./location/endRentalLocationCheck', () => ({
  endRentalLocationCheck: () => new Promise(resolve => setTimeout(resolve, 500, {})),
}));
jest.mock('./cards/useExpandAnimation', () => ({
  useExpandAnimation: (isMounted: boolean) => ({ isMounted, opacity: 1 }),
}));
jest.mock('@/maps/service-area', () => ({ LocationCheckMap: () => null }));

const heard = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');

beforeEach(() => {
  jest.useFakeTimers();
  heard.mockClear();
  simulatedPhone.reset();
});
afterEach(() => jest.useRealTimers());

function List({ config, mac = 'MAC' }: { config: EndRentalConfig; mac?: string }) {
  const { stepProps, barContent } = useStepFlow(config);
  return (
    <>
      {config.steps.map(step => (
        <EndRentalStepFactory
          key={step.id}
          {...stepProps(step)}
          rental={{ id: 'R1', hardware: { hardware_product_name: 'Swing', mac } }}
          hardwareProduct="Bike 7"
        />
      ))}
      <StepBar content={barContent} />
    </>
  );
}

async function pass(seconds: number) {
  // What happens within one "act" is drawn only at its end.
  for (let tenths = 0; tenths < 10 * seconds; tenths++) {
    await act(() => jest.advanceTimersByTimeAsync(100));
  }
}
const story = () => heard.mock.calls.map(([text]) => text);

test('a lock whose address comes later is opened by it', async () => {
  render(<List config={tHandleStart} mac="" />);
  await pass(1);
  expect(screen.queryByText('Retry')).not.toBeNull();
  screen.rerender(<List config={tHandleStart} />);
  // Not longer: once the lock has opened, "Retry" would go in any case.
  await pass(0.5);
  expect(simulatedPhone.calls('unlockVelkaro')).toMatchObject([{ args: ['MAC', '+1', 'T'] }]);
  expect(screen.queryByText('Retry')).toBeNull();
});

test('a lock that keeps failing can be ticked off', async () => {
  simulatedPhone.planLock('unlockVelkaro', 'refused');
  render(<List config={tHandleStart} />);
  await pass(1);
  expect(screen.queryByText('Unlocked')).toBeNull();
  fireEvent.press(screen.getByText('Retry'));
  await pass(1);
  fireEvent.press(screen.getByText('Unlocked'));
  expect(screen.queryByText('Retry')).toBeNull();
});

test('an Omni lock that keeps failing can be ticked off, but not while it may still open', async () => {
  simulatedPhone.planLock('unlockOmni', 'refused', 'refused', 'timeout');
  render(<List config={endRentalConfigs['omni obl2']} />);
  await pass(1);
  fireEvent.press(screen.getByText('Retry'));
  await pass(1);
  fireEvent.press(screen.getByText('Retry'));
  await pass(1);
  expect(screen.queryByText('Unlocked')).toBeNull();
  fireEvent.press(screen.getByLabelText('Open Lock'));
  await pass(1);
  expect(simulatedPhone.calls('checkOmniLockState')).toEqual([]);
  await pass(2);
  fireEvent.press(screen.getByText('Unlocked'));
  await pass(1);
  expect(simulatedPhone.calls('checkOmniLockState')).toHaveLength(1);
});

test('a ring lock says what it waits for, and how it went', async () => {
  simulatedPhone.planLock('lock', [{ afterMs: 500, value: 'locking' }], 'good');
  render(<List config={endRentalConfigs['axa lock v2']} />);
  await pass(17);
  fireEvent.press(screen.getByText('Retry'));
  await pass(5);
  act(() => simulatedPhone.reportLock('locked_with_plugin_locked'));
  await pass(1);

  const instruction =
    'Lock the ring lock. Push down the locking ring to secure the bike and ensure it’s fully engaged before proceeding.';
  expect(story()).toEqual([
    "Checking your location. This helps us confirm you're returning the equipment at an approved return station.",
    'Location confirmed. Connecting to the lock...',
    instruction,
    'It seems you did not close the lock properly. Please try again.',
    'Connecting to the lock...',
    instruction,
    "The ring lock is locked. Insert the cable lock. Insert the pin from the station rack until it locks, then try pulling to ensure it's secure.",
    'The cable lock is locked. Submit a photo of all items.',
  ]);
});

test('a padlock says how it opens, and that it is closed again', async () => {
  render(<List config={nokePadLockStart} />);
  await pass(5);
  expect(story()).toEqual([
    'Searching for padlock. Press and hold the button on the padlock until the light turns green.',
    'Padlock confirmed. Relocked before leaving.',
    'Padlock is locked. Submit a photo of all items.',
  ]);
});

test('a handle says that it stays closed, and then that it is open', async () => {
  simulatedPhone.planLock('unlockVelkaro', 'timeout', 'good');
  render(<List config={tHandleStart} />);
  await pass(5);
  fireEvent.press(screen.getByText('Retry'));
  await pass(5);
  const search = 'Searching for lock. Turn the lock counter-clockwise to unlock the locker.';
  expect(story()).toEqual([
    search,
    "Unable to communicate with the Velkaro lock. Make sure that you're close to it and try again.",
    search,
    'Lock confirmed.',
  ]);
});

test('a rider whose rental may end anywhere is not asked for the exact location', async () => {
  mockIsExact.mockResolvedValueOnce(false);
  simulatedPhone.script({ permissions: { location: 'denied' } });
  render(<List config={axaLockBleFailure} />);
  await pass(1);
  expect(simulatedPhone.calls('askPermission')).toEqual([]);
  expect(story()).toContain('Location confirmed. Submit a photo of all items.');
});
