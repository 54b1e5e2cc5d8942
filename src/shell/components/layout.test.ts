import { edgesToKeepClear } from './AdaptiveSafeAreaView';
import { bandLines } from './bandLines';
import { toastWidth } from './toastConfig';

test.each([
  { sides: {}, bottomInset: 29, edges: ['left', 'right'] },
  { sides: {}, bottomInset: 30, edges: ['left', 'right', 'bottom'] },
  {
    sides: { includeBottom: false, includeTop: true },
    bottomInset: 48,
    edges: ['top', 'left', 'right'],
  },
])('$sides over an inset of $bottomInset keeps $edges clear', ({ sides, bottomInset, edges }) => {
  expect(edgesToKeepClear(sides, bottomInset)).toEqual(edges);
});

test.each([
  [767, 705.64],
  [768, 384],
  [790, 395],
  [1200, 400],
])('in a window %d wide, toasts are %d wide', (windowWidth, width) => {
  expect(toastWidth(windowWidth)).toBeCloseTo(width);
});

test('the lines beside a title leave it half of the width, and more in larger text', () => {
  const innerEnds = (fontScale: number) =>
    bandLines(400, fontScale, 50).map(({ from, to }) => (from < 200 ? to : from));
  expect(innerEnds(1).map(Math.round)).toEqual([100, 75, 300, 330]);
  expect(innerEnds(1.4).map(Math.round)).toEqual([60, 45, 340, 374]);
});
