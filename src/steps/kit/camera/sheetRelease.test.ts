import { opensOnRelease } from './sheetRelease';

const ends = { collapsed: 70, expanded: 264, snapThreshold: 77.6 };

test.each([
  { when: 'slowly, a little below the middle', height: 129, velocityY: 0, opens: true },
  { when: 'slowly, well below the middle', height: 128, velocityY: -500, opens: false },
  { when: 'with a fling up from the bottom', height: 71, velocityY: -501, opens: true },
  { when: 'with a fling down from the top', height: 264, velocityY: 501, opens: false },
])('let go $when, the sheet opens: $opens', ({ height, velocityY, opens }) => {
  expect(opensOnRelease({ ...ends, height, velocityY })).toBe(opens);
});
