import { simulatedPhone, type PhoneScript } from '@/services/phone/simulatedPhone';

import { requestBluetoothPermission } from './requestBluetoothPermission';

jest.mock('@/services/device/device', () => jest.requireActual('@/services/device/device.web'));
jest.mock('@/services/bluetooth/bluetooth', () =>
  jest.requireActual('@/services/bluetooth/bluetooth.web'),
);
jest.mock('@/services/permissions/phonePermissions', () =>
  jest.requireActual('@/services/permissions/phonePermissions.web'),
);

test.each<[string, PhoneScript, boolean]>([
  ['all is well', {}, true],
  [
    'the rider allows it and switches Bluetooth on',
    { permissions: { bluetoothScan: 'denied' }, bluetooth: 'PoweredOff' },
    true,
  ],
  ['the rider leaves Bluetooth off', { bluetooth: 'PoweredOff', switchesOn: false }, false],
  ['the permission is blocked', { permissions: { bluetoothConnect: 'blocked' } }, false],
  [
    'an older phone needs no permission',
    { permissions: { bluetoothConnect: 'blocked' }, apiLevel: 30 },
    true,
  ],
  ['the phone has no Bluetooth', { bluetooth: 'Unsupported' }, false],
])('before a lock command: %s', async (_, script, isReady) => {
  simulatedPhone.reset();
  simulatedPhone.script(script);
  expect(await requestBluetoothPermission()).toBe(isReady);
});
