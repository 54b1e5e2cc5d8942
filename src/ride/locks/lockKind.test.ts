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
    opens: { by: 'axa' },
  },
  {
    hardware: unit('City Bike', 'Omni No Cable'),
    opens: { by: 'address', lock: 'omni', mac: 'lock-mac' },
  },
  { hardware: unit('OC32 Omni Lock (Bike)'), opens: { by: 'server' } },
  {
    hardware: unit('Bike Locker', 'T-Handle Lock'),
    opens: { by: 'address', lock: 'velkaro', mac: 'lock-mac' },
  },
  {
    hardware: unit('Share Bike', 'OnBike Lock'),
    opens: { by: 'address', lock: 'velkaro', mac: 'lock-mac' },
  },
  { hardware: unit('Bike Room'), opens: { by: 'address', lock: 'velkaro', mac: 'unit-mac' } },
  { hardware: unit('Swing'), opens: { by: 'steps', path: '/swing/startRental/[id]' } },
  { hardware: unit('Kayak'), opens: { by: 'server' } },
  { hardware: unit('Hovercraft'), opens: { by: 'server' } },
])('$hardware.hardware_product_name opens by $opens.by', ({ hardware, opens }) => {
  expect(lockKindOf(hardware)).toEqual(opens);
});

test('a bike rack is opened with the lock of its room', () => {
  const opens = { by: 'address', lock: 'velkaro', mac: 'room-mac' };
  expect(lockKindOf(unit('Bike Rack'), 'room-mac')).toEqual(opens);
});
