import { createContext, use, type ReactNode } from 'react';

import type { Theme, ThemeName } from './styleProps';
import { themes } from './themes';

const ThemeContext = createContext<ThemeName>('light');

export function ThemeProvider({ theme, children }: { theme: ThemeName; children: ReactNode }) {
  return <ThemeContext value={theme}>{children}</ThemeContext>;
}

/** The current theme's values. With `part`, its variant for buttons or inputs. */
export function useTheme(part?: 'Button' | 'Input'): Theme {
  const name = use(ThemeContext);
  return themes[part ? (`${name}_${part}` as const) : name];
}
