import { lightColors } from './colors';
import { montserrat } from './fonts';
import { themes } from './themes';
import { tokens } from './tokens';

const animations = {
  '100ms': { type: 'timing', duration: 100 },
  '200ms': { type: 'timing', duration: 200 },
  bouncy: { type: 'spring', damping: 10, mass: 0.9, stiffness: 100 },
  lazy: { type: 'spring', damping: 20, stiffness: 60 },
  quick: { type: 'spring', damping: 20, mass: 1.2, stiffness: 250 },
  medium: { damping: 15, stiffness: 120, mass: 1 },
  slow: { damping: 15, stiffness: 40 },
  tooltip: { damping: 10, mass: 0.9, stiffness: 100 },
} as const;

const media = {
  xxs: { maxWidth: 390 },
  xs: { maxWidth: 660 },
  sm: { maxWidth: 800 },
  md: { maxWidth: 1020 },
  lg: { maxWidth: 1280 },
  xl: { maxWidth: 1650 },
  gtXs: { minWidth: 661 },
  gtSm: { minWidth: 801 },
  gtMd: { minWidth: 1021 },
  gtLg: { minWidth: 1281 },
  gtXl: { minWidth: 1651 },
} as const;

/** All values that style props refer to by name, such as `padding="$4"` or `color="$color11"`. */
export const config = {
  themes: {
    ...themes,
    light: { ...themes.light, ...lightColors },
    light_Button: { ...themes.light_Button, ...lightColors },
    light_Input: { ...themes.light_Input, ...lightColors },
  },
  animations,
  selectionStyles: (theme: { color5?: string; color11?: string }) => ({
    backgroundColor: theme.color5,
    color: theme.color11,
  }),
  shorthands: {},
  fonts: { heading: montserrat, body: montserrat, mono: montserrat },
  tokens,
  media,
};

export default config;
