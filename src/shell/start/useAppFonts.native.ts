import { loadAsync, useFonts } from 'expo-font';

import { appFonts } from './appFonts';
import type { UseAppFonts } from './useAppFonts.types';

/** The phone reads the files while the app finds out what to draw. */
export const loadAppFonts = () => void loadAsync(appFonts).catch(() => {});

export const useAppFonts: UseAppFonts = () => {
  const [areLoaded, error] = useFonts(appFonts);
  return areLoaded || !!error;
};
