import type { RentalHardware } from '@/services/records';

import { lockKindOf } from './lockKind';

jest.mock('@/services/analytics', () => ({ Analytics: { track: jest.fn() } }));

const unit = (hardware_product_name: string, lock?: string): RentalHardware => ({
  hardware_product_name,
  mac: 'unit-mac',
  children: lock ? [{ display_name: lock, mac: 'lock-mac' }] : [],
});

test.each([
  {
    hardware: {
      ...unit('City Bike', 'AXA Lock V2'),
      children: [{ display_name: 'AXA Lock V2', vendor_id: 'v1' }],
    },
    opens: { type: 'axa' },
  },
  {
    hardware: unit('City Bike', 'Omni No Cable'),
    opens: { type: 'macAddress', handler: 'omni', mac: 'lock-mac' },
  },
  { hardware: unit('OC32 Omni Lock (Bike)'), opens: { type: 'server' } },
  {
    hardware: unit('Bike Locker', 'T-Handle Lock'),
    opens: { type: 'macAddress', handler: 'velkaro', mac: 'lock-mac' },
  },
  {
    hardware: unit('Share Bike', 'OnBike Lock'),
    opens: { type: 'macAddress', handler: 'velkaro', mac: 'lock-mac' },
  },
  {
    hardware: unit('Bike Room'),
    opens: { type: 'macAddress', handler: 'velkaro', mac: 'unit-mac' },
  },
  { hardware: unit('Swing'), opens: { type: 'stepScreen', path: '/swing/startRental/[id]' } },
  { hardware: unit('Kayak'), opens: { type: 'server' } },
  { hardware: unit('Hovercraft'), opens: { type: 'server' } },
])('$hardware.hardware_product_name opens by $opens.type', ({ hardware, opens }) => {
  expect(lockKindOf(hardware)).toEqual(opens);
});

test('a bike rack is opened with the lock of its room', () => {
  const opens = { type: 'macAddress', handler: 'velkaro', mac: 'room-mac' };
  expect(lockKindOf(unit('Bike Rack'), 'room-mac')).toEqual(opens);
});
