import { findUnits, toSearchText } from './findUnits';
import { getHardwareIconProps, mayHaveBattery } from './hardwareLook';

const numbered = (id: string, number?: number, name?: string) => ({
  id,
  number,
  hardware_product: { name },
});

test('a search uses up to five digits and finds them in unit numbers and product names', () => {
  expect(toSearchText('x4y2')).toBe('42');
  expect(toSearchText('123456')).toBe('12345');
  expect(toSearchText('٤٢')).toBe('42');

  const units = [
    numbered('a', 12),
    numbered('b', 21, 'Cruiser'),
    numbered('c', 112),
    numbered('d', undefined, 'Cruiser 120'),
    { id: 'e' },
  ];
  expect(findUnits(units, '12').map(({ id }) => id)).toEqual(['a', 'c', 'd']);
  expect(findUnits(units, '')).toEqual(units);
});

test.each([
  { typeName: 'Tandem Kayak', iconName: 'kayaking', battery: false },
  { typeName: 'Table Tennis', iconName: 'sports', battery: false },
  { typeName: 'Beach Chair', iconName: 'event-seat', battery: false },
  { typeName: 'E-Bike Scooter', iconName: 'electric-scooter', battery: true },
  { typeName: 'City Ebike', iconName: 'electric-bike', battery: true },
  { typeName: undefined, iconName: 'pedal-bike', battery: true },
])(
  '$typeName: icon $iconName, battery level shown: $battery',
  ({ typeName, iconName, battery }) => {
    expect(getHardwareIconProps(typeName).iconName).toBe(iconName);
    expect(mayHaveBattery(typeName)).toBe(battery);
  },
);
