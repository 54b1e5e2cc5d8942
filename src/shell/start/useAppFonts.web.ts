import { appFonts } from './appFonts';
import type { UseAppFonts } from './useAppFonts.types';

// The files are large. A browser fetches each one when a text first uses it, and fills the text
// in when it arrives.
export function loadAppFonts() {
  for (const [family, address] of Object.entries(appFonts)) {
    document.fonts.add(new FontFace(family, `url("${address}")`));
  }
}

export const useAppFonts: UseAppFonts = () => true;
