/** The font faces of `src/assets/fonts`. */
export type FontFace =
  | 'Inter'
  | 'InterBold'
  | 'Montserrat'
  | 'MontserratBold'
  | 'MontserratMedium'
  | 'MontserratMediumItalic'
  | 'MontserratRegular'
  | 'MontserratSemiBold';

/** `fontSize="$1"` to `fontSize="$16"` refer to the sizes 1 to 16. */
export const montserrat = {
  family: 'Montserrat',
  size: {
    1: 12,
    2: 14,
    3: 16,
    4: 18,
    5: 20,
    6: 24,
    7: 28,
    8: 32,
    9: 36,
    10: 40,
    11: 48,
    12: 56,
    13: 64,
    14: 68,
    15: 72,
    16: 96,
  },
  lineHeight: {
    1: 16,
    2: 20,
    3: 22,
    4: 24,
    5: 28,
    6: 32,
    7: 36,
    8: 40,
    9: 44,
    10: 48,
    11: 56,
    12: 64,
    13: 72,
    14: 76,
    15: 80,
    16: 104,
  },
  letterSpacing: {
    4: 0,
    5: 0,
    6: -0.5,
    7: -0.5,
    8: -0.5,
    9: -1,
    10: -1.5,
    11: -2,
    12: -2.5,
    13: -3,
    14: -3.5,
    15: -4,
    16: -4.5,
  },
  weight: { 4: '400', 6: '500', 7: '600', 8: '700' },
  face: {
    400: { normal: 'Montserrat' },
    500: { normal: 'MontserratMedium', italic: 'MontserratMediumItalic' },
    600: { normal: 'MontserratSemiBold' },
    700: { normal: 'MontserratBold' },
  },
} as const;
