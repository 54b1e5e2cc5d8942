import { useFonts } from 'expo-font';

import { appFonts } from './appFonts';
import type { UseAppFonts } from './useAppFonts.types';

export const useAppFonts: UseAppFonts = () => {
  const [areLoaded, error] = useFonts(appFonts);
  return areLoaded || !!error;
};
