import { scaleFontSize } from './scaleFontSize';

test.each([
  { phone: 'the reference phone', width: 375, height: 812, pixelRatio: 3, size: 16 },
  { phone: 'a small, coarse phone', width: 320, height: 568, pixelRatio: 1.5, size: 13 },
  { phone: 'a tablet', width: 768, height: 1024, pixelRatio: 2, size: 19 },
])('a text of 16 points is $size points high on $phone', ({ size, ...screen }) => {
  expect(scaleFontSize(16, screen)).toBe(size);
});
