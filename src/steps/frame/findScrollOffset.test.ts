import { findScrollOffset } from './findScrollOffset';

const shown = { top: 100, height: 400, coveredHeight: 90 };

test.each([
  ['is in view', { top: 190, height: 230 }, undefined],
  ['ends below the fold', { top: 300, height: 300 }, 210],
  ['ends a little below the fold', { top: 300, height: 200 }, 116],
  ['begins under the buttons', { top: 120, height: 100 }, 0],
  ['begins above', { top: 60, height: 100 }, 0],
])('a card that %s, at %j, is shown by the scroll offset %s', (_, card, y) => {
  expect(findScrollOffset(card, shown)).toBe(y);
});
