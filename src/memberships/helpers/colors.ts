import { brand } from '@/theme/brand';

/** How bright "#RRGGBB" looks, from 0 to 255. NaN for a colour in another form. */
export function getLum(color: string | null | undefined) {
  if (!color) return 0;
  const [red = NaN, green = NaN, blue = NaN] = channelsOf(color.slice(1));
  return (red * 299 + green * 587 + blue * 114) / 1_000;
}

/** A text colour that can be read on this background. A missing background counts as white. */
export function getContrastTextColor(color: string | null | undefined) {
  return !color || getLum(color) / 255 > 0.5 ? brand.text : '#FFFFFF';
}

/** Makes a colour lighter by this fraction, or darker if the fraction is negative. */
export function ColorLuminance(color: string, fraction = 0) {
  const digits = color.replace(/[^0-9a-f]/gi, '');
  const sixDigits = digits.length < 6 ? digits.slice(0, 3).replace(/./g, '$&$&') : digits;
  const changed = channelsOf(sixDigits).map(channel => {
    const value = Math.round(Math.min(Math.max(0, channel * (1 + fraction)), 255));
    return value.toString(16).padStart(2, '0');
  });
  return `#${changed.join('')}`;
}

/** Makes very light colours a little darker, so that they can be seen on white. */
export const checkColor = (color: string) =>
  getLum(color) >= 205 ? ColorLuminance(color, -0.2) : color;

const channelsOf = (digits: string) =>
  [0, 2, 4].map(start => parseInt(digits.slice(start, start + 2), 16));
