import { isRatingOpen } from './isRatingOpen';

test.each([
  { end: '2026-03-02T13:00:00', open: true },
  { end: '2026-03-02T12:00:00', open: false },
  { end: '2026-03-11T12:00:00', open: true },
  { end: 'soon', open: false },
  { end: undefined, open: false },
])('on 10 March at noon, a ride that ended $end can be rated: $open', ({ end, open }) => {
  expect(isRatingOpen(end, new Date('2026-03-10T12:00:00'))).toBe(open);
});
