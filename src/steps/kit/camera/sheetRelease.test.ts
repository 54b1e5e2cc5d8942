import { opensOnRelease } from './sheetRelease';

const heights = { collapsedHeight: 70, expandedHeight: 264 };

test.each([
  { when: 'slowly, with a third of it open', height: 129, velocityY: 0, opens: true },
  { when: 'slowly, with less than a third of it open', height: 128, velocityY: -500, opens: false },
  { when: 'with a fling up from the bottom', height: 71, velocityY: -501, opens: true },
  { when: 'with a fling down from the top', height: 264, velocityY: 501, opens: false },
])('a sheet that is let go $when opens: $opens', ({ height, velocityY, opens }) => {
  expect(opensOnRelease({ ...heights, height, velocityY })).toBe(opens);
});
