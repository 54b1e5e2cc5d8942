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

test('all icons before the current step are done, and in the end all of them', () => {
  const config = endRentalConfigs['axa lock'];
  expect(progressIndex('location', config)).toBe(0);
  expect(progressIndex('photo', config)).toBe(3);
  expect(progressIndex('completed', config)).toBe(4);
  expect(progressIndex('preparing')).toBe(0);
});
