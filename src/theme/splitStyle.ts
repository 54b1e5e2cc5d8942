import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import {
  isStyleProp,
  resolveBoxStyle,
  resolveTextStyle,
  type BoxProps,
  type TextStyleProps,
  type Theme,
} from './styleProps';

type Styles = { box: ViewStyle; text: TextStyle };

const resolvers = { box: resolveBoxStyle, text: resolveTextStyle };
const stylesByTheme = new WeakMap<Theme, Map<string, Styles[keyof Styles]>>();

/**
 * Splits props into the style that the UI kit's style props stand for, and all other props.
 * Each combination of values is cached for good, so values that keep changing belong in `style`.
 */
export function splitStyle<Kind extends keyof Styles, Props extends BoxProps & TextStyleProps>(
  kind: Kind,
  props: Props,
  theme: Theme,
) {
  const styleProps: Record<string, unknown> = {};
  const rest: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(props)) {
    (isStyleProp(name) ? styleProps : rest)[name] = value;
  }

  const cache = stylesByTheme.get(theme) ?? new Map<string, Styles[keyof Styles]>();
  stylesByTheme.set(theme, cache);
  const key = kind + JSON.stringify(styleProps);
  let style = cache.get(key);
  if (!style) {
    style = StyleSheet.create({ style: resolvers[kind](styleProps, theme) }).style;
    cache.set(key, style);
  }

  return {
    style: style as Styles[Kind],
    rest: rest as Omit<Props, keyof BoxProps | keyof TextStyleProps>,
  };
}
