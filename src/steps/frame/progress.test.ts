import { endRentalConfigs } from '@/catalogue/endRentalConfigs';

import { progressIcons, progressIndex } from './progress';

test.each([
  ['axa lock', ['pin', 'lock', 'lock', 'picture']],
  ['noke hd padlock', ['ring', 'boxes', 'lock', 'picture']],
  ['bike room', ['boxes']],
] as const)('the steps of a %s have their icons', (product, icons) => {
  expect(progressIcons(endRentalConfigs[product])).toEqual(icons);
});

test('a list without icons shows those of a usual return', () => {
  const { steps } = endRentalConfigs.kayak;
  const onlyReport = { initialState: '' as const, steps: steps.slice(0, 1) };
  expect(progressIcons(onlyReport)).toEqual(['arrow', 'lock', 'picture']);
  expect(progressIcons()).toEqual(['arrow', 'lock', 'picture']);
});

test('the photo is always the last icon, and a voucher comes after all of them', () => {
  expect(progressIndex('takingPhoto', 4)).toBe(3);
  expect(progressIndex('takingPhoto', 1)).toBe(0);
  expect(progressIndex('voucher', 4)).toBeGreaterThan(4);
  expect(progressIndex('', 4)).toBe(0);
});
