import type { LoadAppFonts } from './loadAppFonts.types';

/** The native projects bring the fonts: `app.config.ts` names their folder. */
export const loadAppFonts: LoadAppFonts = () => {};
