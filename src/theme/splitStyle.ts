import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import {
  isStyleProp,
  resolveBox,
  resolveText,
  type BoxProps,
  type LetterProps,
  type Theme,
} from './styleProps';

type Styles = { box: ViewStyle; text: TextStyle };

const resolvers = { box: resolveBox, text: resolveText };
const made = new WeakMap<Theme, Map<string, Styles[keyof Styles]>>();

/**
 * Parts the kit's style props from the rest and gives the style that they stand for.
 * The same values always give the same style object: it is worked out once, and React Native
 * sees at a glance that nothing has changed. Values that change all the time belong in `style`.
 */
export function splitStyle<Kind extends keyof Styles, Props extends BoxProps & LetterProps>(
  kind: Kind,
  props: Props,
  theme: Theme,
) {
  const styled: Record<string, unknown> = {};
  const rest: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(props)) {
    (isStyleProp(name) ? styled : rest)[name] = value;
  }

  const styles = made.get(theme) ?? new Map<string, Styles[keyof Styles]>();
  made.set(theme, styles);
  const key = kind + JSON.stringify(styled);
  let style = styles.get(key);
  if (!style) {
    style = StyleSheet.create({ made: resolvers[kind](styled, theme) }).made;
    styles.set(key, style);
  }

  return {
    style: style as Styles[Kind],
    rest: rest as Omit<Props, keyof BoxProps | keyof LetterProps>,
  };
}
