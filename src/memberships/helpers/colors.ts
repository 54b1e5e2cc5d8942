import { brand } from '@/theme/brand';

/** How bright "#RRGGBB" looks, from 0 to 255; not a number for a colour in another form. */
export function getLum(color: string | null | undefined) {
  if (!color) return 0;
  const [red = NaN, green = NaN, blue = NaN] = [1, 3, 5].map(start =>
    parseInt(color.slice(start, start + 2), 16),
  );
  return (red * 299 + green * 587 + blue * 114) / 1_000;
}

/** For text on this colour, or on white where there is none. */
export function getContrastTextColor(color: string | null | undefined) {
  return !color || getLum(color) / 255 > 0.5 ? brand.ink : '#FFFFFF';
}
