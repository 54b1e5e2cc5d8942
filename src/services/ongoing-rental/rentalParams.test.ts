import type { Rental } from '@/services/records';

import { convertRentalToParams } from './rentalParams';

const start = { time: '2025-03-03T10:00:00.000Z' };

test.each<[string, Partial<Rental>, string]>([
  ['the end it has', { endTime: '2025-03-03T11:00:00Z', end_by: '2025-03-03T12:00:00Z' }, '11:00'],
  ['the promised return', { end_by: '2025-03-03T12:00:00Z' }, '12:00'],
  ['its duration in seconds', { end_by: 'soon', duration: 5_400 }, '11:30'],
  ['two hours', { end_by: 'soon' }, '12:00'],
])('the return time comes from %s', (_, rental, time) => {
  const params = convertRentalToParams({ id: 'R1', start, ...rental });
  expect(params?.returnTime.toISOString()).toBe(`2025-03-03T${time}:00.000Z`);
});

test.each<[Partial<Rental>, string]>([
  [{ hardware: { hardware_product_name: 'bike rack', number: 12 } }, 'Bike Rack #12'],
  [{ type: 'kayak', hardwareNumber: '7' }, 'Kayak #7'],
  [{}, 'Device #Unknown'],
])('%j is called %s', (rental, name) => {
  const params = convertRentalToParams({ id: 'R1', start, ...rental });
  expect(`${params?.deviceType} ${params?.deviceNumber}`).toBe(name);
});

test('a rental whose start cannot be read has no notification', () => {
  expect(convertRentalToParams({ id: 'R1', start: { time: 'yesterday' } })).toBeNull();
});
