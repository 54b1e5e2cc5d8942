import type { RentalHardware } from '@/services/records';

import { lockKindOf } from './lockKind';

jest.mock('@/services/analytics', () => ({ Analytics: { track: jest.fn() } }));

const unit = (hardware_product_name: string, lock?: string): RentalHardware => ({
  hardware_product_name,
  mac: 'unit-mac',
  children: lock ? [{ display_name: lock, mac: 'lock-mac' }] : [],
});

const byMac = (handler: string, mac: string) => ({ type: 'macAddress', handler, mac });

test.each([
  { hardware: unit('City Bike', 'AXA Lock V2'), opens: { type: 'axa' } },
  { hardware: unit('City Bike', 'Omni No Cable'), opens: byMac('omni', 'lock-mac') },
  { hardware: unit('OC32 Omni Lock (Bike)'), opens: { type: 'server' } },
  { hardware: unit('Bike Locker', 'T-Handle Lock'), opens: byMac('velkaro', 'lock-mac') },
  { hardware: unit('Share Bike', 'OnBike Lock'), opens: byMac('velkaro', 'lock-mac') },
  { hardware: unit('Bike Room'), opens: byMac('velkaro', 'unit-mac') },
  { hardware: unit('Swing'), opens: { type: 'stepScreen', path: '/swing/startRental/[id]' } },
  { hardware: unit('Kayak'), opens: { type: 'server' } },
  { hardware: unit('Hovercraft'), opens: { type: 'server' } },
])(
  'a $hardware.hardware_product_name has a lock of the kind $opens.type',
  ({ hardware, opens }) => {
    expect(lockKindOf(hardware)).toEqual(opens);
  },
);

test('a bike rack is opened with the lock of its room', () => {
  const opens = byMac('velkaro', 'room-mac');
  expect(lockKindOf(unit('Bike Rack'), 'room-mac')).toEqual(opens);
});
