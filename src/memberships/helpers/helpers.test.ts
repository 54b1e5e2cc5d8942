import { checkColor, ColorLuminance, getContrastTextColor } from './colors';
import { getResponsiveImageName } from './imageAddresses';
import { checkIfOpen, getOperatingHours } from './openingHours';

test.each([
  { color: undefined, text: '#16233E' },
  { color: '#182F59', text: '#FFFFFF' },
  { color: '#00B7BE', text: '#16233E' },
  { color: '#808080', text: '#16233E' },
  { color: '#7F7F7F', text: '#FFFFFF' },
  { color: '#fff', text: '#FFFFFF' },
])('a text on $color is $text', ({ color, text }) => {
  expect(getContrastTextColor(color)).toBe(text);
});

test('only very light colours are darkened', () => {
  expect(ColorLuminance('abc')).toBe('#aabbcc');
  expect(ColorLuminance('FFFFFF', -0.2)).toBe('#cccccc');
  expect(checkColor('#CDCDCD')).toBe('#a4a4a4');
  expect(checkColor('#CCCCCC')).toBe('#CCCCCC');
});

const HOUR = 3_600;
const byDay = { open: 9 * HOUR, closed: 17 * HOUR };
const byNight = { open: 22 * HOUR, closed: 6 * HOUR };

test.each([
  { hour: 9, periods: [byDay], closesAt: 17 },
  { hour: 17, periods: [byDay], closesAt: 17 },
  { hour: 18, periods: [byDay], closesAt: undefined },
  { hour: 23, periods: [byNight], closesAt: 6 },
  { hour: 1, periods: [byNight], closesAt: 6 },
  { hour: 12, periods: [byNight], closesAt: undefined },
  { hour: 12, periods: [byDay, { open: 0, closed: 20 * HOUR }], closesAt: 17 },
])('at $hour h, what is open in $periods closes at $closesAt h', ({ hour, periods, closesAt }) => {
  expect(checkIfOpen(hour * HOUR, periods)).toEqual({
    open: closesAt !== undefined,
    nextClosed: closesAt === undefined ? '' : closesAt * HOUR,
  });
});

test('opening hours hold only for their own day, and only if the place has any', () => {
  const alwaysOpen = { open: true, nextClosed: '' };
  const sundayNight = new Date('2026-05-03T23:00:00Z');
  const schedule = { '0': [byNight], '1': [] };
  expect(getOperatingHours(false, byDay, undefined, sundayNight)).toEqual(alwaysOpen);
  expect(getOperatingHours(true, byDay, undefined, sundayNight).open).toBe(false);
  expect(getOperatingHours(true, {}, schedule, sundayNight).nextClosed).toBe(6 * HOUR);
  expect(getOperatingHours(true, {}, schedule, new Date('2026-05-04T12:00:00Z'))).toEqual(
    alwaysOpen,
  );
});

test("a picture's name asks for the screen's pixel ratio, up to 3", () => {
  expect(getResponsiveImageName('logo', 1)).toBe('logo@1x');
  expect(getResponsiveImageName('logo.png', 2.75)).toBe('logo@3x.png');
  expect(getResponsiveImageName('logo.png', 4)).toBe('logo@3x.png');
});
