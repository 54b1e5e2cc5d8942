import type { FontFace as AppFontFace } from '@/theme/fonts';

import type { LoadAppFonts } from './loadAppFonts.types';

const files: Record<AppFontFace, string> = {
  Inter: require('@/assets/fonts/Inter.ttf'),
  InterBold: require('@/assets/fonts/InterBold.ttf'),
  Montserrat: require('@/assets/fonts/Montserrat.ttf'),
  MontserratRegular: require('@/assets/fonts/MontserratRegular.ttf'),
  MontserratMedium: require('@/assets/fonts/MontserratMedium.ttf'),
  MontserratMediumItalic: require('@/assets/fonts/MontserratMediumItalic.ttf'),
  MontserratSemiBold: require('@/assets/fonts/MontserratSemiBold.ttf'),
  MontserratBold: require('@/assets/fonts/MontserratBold.ttf'),
};

// The browser downloads each of these large files only when a text first uses its font.
export const loadAppFonts: LoadAppFonts = () => {
  for (const [family, address] of Object.entries(files)) {
    document.fonts.add(new FontFace(family, `url("${address}")`));
  }
};
