import { act, renderHook } from '@testing-library/react-native';

import { simulatedPhone, type PhoneScript } from '@/services/phone/simulatedPhone';

import { usePermissions } from './usePermissions';

jest.mock('@/services/analytics/Analytics');
jest.mock('@/services/device/device', () => jest.requireActual('@/services/device/device.web'));
jest.mock('@/services/bluetooth/bluetooth', () =>
  jest.requireActual('@/services/bluetooth/bluetooth.web'),
);
jest.mock('./phonePermissions', () => jest.requireActual('./phonePermissions.web'));

test.each<[string, PhoneScript, boolean, string]>([
  ['all is well', {}, true, 'Current Bluetooth state: PoweredOn'],
  [
    'the rider allows it and switches Bluetooth on',
    { permissions: { bluetoothScan: 'denied' }, bluetooth: 'PoweredOff' },
    true,
    'Current Bluetooth state: PoweredOn',
  ],
  [
    'the rider leaves Bluetooth off',
    { bluetooth: 'PoweredOff', switchesOn: false },
    false,
    'Error enabling Bluetooth: The rider refused to switch it on',
  ],
  [
    'the permission is blocked',
    { permissions: { bluetoothConnect: 'blocked' } },
    false,
    'Failed to get Bluetooth permissions',
  ],
  [
    'an older phone needs no permission',
    { permissions: { bluetoothConnect: 'blocked' }, apiLevel: 30 },
    true,
    'Current Bluetooth state: PoweredOn',
  ],
])('before a lock command: %s', async (_, script, isReady, lastLog) => {
  simulatedPhone.reset();
  simulatedPhone.script(script);
  const { result } = renderHook(() => usePermissions());
  await act(async () => {
    expect(await result.current.requestBluetoothPermission()).toBe(isReady);
  });
  expect(result.current.logs[0]?.message).toBe(lastLog);
});
