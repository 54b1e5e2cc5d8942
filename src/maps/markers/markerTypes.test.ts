import { settings } from '@/services/settings';

import { inferDualSystemType, inferMarkerType } from './markerTypes';

const [eBikeSystem] = Object.keys(settings.SYSTEM_MARKERS);

test.each([
  { name: 'Harbour Kayaks', system: 'City E-Bike Share', type: 'kayak' },
  { name: 'SUP Rental', hardware: 'locker', type: 'kayak' },
  { name: 'Supply Depot', hardware: 'locker', type: 'locker' },
  { name: 'Ping-Pong Park', hardware: 'locker', type: 'beach chair' },
  { name: 'Main Street', system: 'City Ebikes', hardware: 'bike', type: 'e-bike' },
  { name: 'Main Street', system: 'Metro E-Bikes', hardware: 'bike', type: 'bike' },
  { name: 'Bike Rack 3', hardware: 'scooter', type: 'locker' },
  { name: 'Bike Lockers', hardware: 'bike', type: 'bike' },
  { name: 'Scooter Hub', hardware: 'bike', type: 'bike' },
  { name: 'Scooter Hub', hardware: '', type: 'scooter' },
  { name: 'Main Street', hardware: 'Bike', type: 'Bike' },
  { name: null, type: 'kayak' },
  { name: 'Harbour Kayaks', gid: eBikeSystem, type: 'e-bike' },
])('the pin of a station follows from its names: %j', ({ name, system, hardware, gid, type }) => {
  expect(inferMarkerType(name, system, hardware, gid)).toBe(type);
});

test('the pin of several stations at one place shows an e-bike if one of them has e-bikes', () => {
  const bikes = { name: 'Depot', systemName: 'City E-Bike Share', hardware_type_name: 'bike' };
  expect(inferDualSystemType([bikes, bikes])).toBe('dual-system-bike');
  expect(inferDualSystemType([bikes, { ...bikes, hardware_type_name: 'e-bike' }])).toBe(
    'dual-system-e-bike',
  );
});
