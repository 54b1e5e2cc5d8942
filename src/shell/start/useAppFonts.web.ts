import { loadAsync } from 'expo-font';

import { appFonts } from './appFonts';
import type { UseAppFonts } from './useAppFonts.types';

// Over a slow network the fonts take seconds. A browser fills them in when they arrive.
loadAsync(appFonts).catch(() => {});

export const useAppFonts: UseAppFonts = () => true;
