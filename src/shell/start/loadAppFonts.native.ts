import type { LoadAppFonts } from './loadAppFonts.types';

/** The native builds contain the fonts already, through `app.config.ts`. */
export const loadAppFonts: LoadAppFonts = () => {};
