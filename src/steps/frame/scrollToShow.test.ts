import { scrollToShow } from './scrollToShow';

const shown = { top: 100, height: 400 };

test.each([
  ['is in view', { top: 120, height: 300 }, undefined],
  ['ends below the fold', { top: 300, height: 300 }, 216],
  ['is higher than the screen', { top: 300, height: 900 }, 284],
  ['begins above', { top: 60, height: 100 }, 0],
])('a card that %s', (_, card, y) => {
  expect(scrollToShow(card, shown)).toBe(y);
});
