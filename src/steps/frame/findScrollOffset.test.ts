import { findScrollOffset } from './findScrollOffset';

const shown = { top: 100, height: 400, coveredHeight: 90 };

test('a card that is in view scrolls nothing', () => {
  expect(findScrollOffset({ top: 190, height: 230 }, shown)).toBeUndefined();
});

test.each([
  ['ends below the fold', { top: 300, height: 300 }, 210],
  ['ends a little below the fold', { top: 300, height: 200 }, 116],
  ['begins under the buttons', { top: 120, height: 100 }, 0],
  ['begins above', { top: 60, height: 100 }, 0],
])('a card that %s, at %j, scrolls the list to %s', (_, card, y) => {
  expect(findScrollOffset(card, shown)).toBe(y);
});
