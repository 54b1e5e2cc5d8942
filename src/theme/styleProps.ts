import type { TextStyle, ViewStyle } from 'react-native';

import { lightColors } from './colors';
import type { config } from './config';
import { montserrat, type FontFace } from './fonts';
import { textLooks } from './textLooks';
import { tokens } from './tokens';

export type ThemeName = 'light' | 'dark';
type ThemeKey = keyof typeof config.themes.light;
export type Theme = { readonly [Key in ThemeKey]?: string };

/** How props refer to a table's values: `$4` for the key 4. */
type TokenIn<Tokens> = `$${keyof Tokens & (string | number)}`;
type SizeToken = keyof typeof tokens.size;
type SpaceToken = keyof typeof tokens.space extends infer Key
  ? Key extends `-${infer Step}`
    ? `$-${Step}`
    : Key
  : never;
type Percentage = `${number}%`;

type PlainColor =
  | `#${string}`
  | `rgb${string}`
  | `hsl${string}`
  | 'white'
  | 'black'
  | 'transparent';

/** A colour token, such as `$color11` or `$blue9Light`, or a CSS colour. */
export type Color = `$${ThemeKey | keyof typeof tokens.color}` | PlainColor;
export type Size = SizeToken | Percentage | 'auto' | number;
export type Space = SpaceToken | Percentage | 'auto' | number;

const spaceProps = [
  'padding',
  'paddingHorizontal',
  'paddingVertical',
  'paddingTop',
  'paddingRight',
  'paddingBottom',
  'paddingLeft',
  'margin',
  'marginHorizontal',
  'marginVertical',
  'marginTop',
  'marginRight',
  'marginBottom',
  'marginLeft',
  'gap',
  'rowGap',
  'columnGap',
  'top',
  'right',
  'bottom',
  'left',
] as const;

const sizeProps = ['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight'] as const;

const radiusProps = [
  'borderRadius',
  'borderTopLeftRadius',
  'borderTopRightRadius',
  'borderBottomLeftRadius',
  'borderBottomRightRadius',
] as const;

const colorProps = ['backgroundColor', 'borderColor', 'color'] as const;

const plainProps = [
  'flex',
  'flexDirection',
  'flexGrow',
  'flexShrink',
  'flexBasis',
  'flexWrap',
  'alignItems',
  'alignSelf',
  'alignContent',
  'justifyContent',
  'position',
  'overflow',
  'opacity',
  'aspectRatio',
  'borderWidth',
  'borderTopWidth',
  'borderBottomWidth',
] as const;

const textProps = [
  'lineHeight',
  'letterSpacing',
  'textAlign',
  'textTransform',
  'textDecorationLine',
] as const;

/** The style properties that all layout and text components of the UI kit take as props. */
export type BoxProps = Partial<
  Record<(typeof spaceProps)[number], Space> &
    Record<(typeof sizeProps)[number], Size> &
    Record<(typeof radiusProps)[number], TokenIn<typeof tokens.radius> | number> &
    Record<'backgroundColor' | 'borderColor', Color> &
    Record<'zIndex', TokenIn<typeof tokens.zIndex> | number> &
    Pick<ViewStyle, (typeof plainProps)[number]>
>;

export type TextStyleProps = {
  look?: keyof typeof textLooks;
  color?: Color;
  /** A number is in points. A token such as `$4` also sets the line height and letter spacing. */
  fontSize?: TokenIn<typeof montserrat.size> | number;
  fontFamily?: FontFace;
  /** Picks the Montserrat face of that weight. */
  fontWeight?: keyof typeof montserrat.face | `${keyof typeof montserrat.face}`;
  fontStyle?: 'normal' | 'italic';
} & Pick<TextStyle, (typeof textProps)[number]>;

type Table<Value> = { readonly [token: string]: Value };
type TokenTable = Table<string | number>;

/** For each style prop, where a value such as `$4` is looked up: in a table, or in the current theme. */
const tokenTables = new Map<string, TokenTable | 'theme'>([
  ...withTable(spaceProps, tokens.space),
  ...withTable(sizeProps, tokens.size),
  ...withTable(radiusProps, tokens.radius),
  ...withTable(colorProps, 'theme'),
  ...withTable(['zIndex'], tokens.zIndex),
  ...withTable([...plainProps, ...textProps], {}),
  ...withTable(['look', 'fontSize', 'fontFamily', 'fontWeight', 'fontStyle'], {}),
]);

function withTable(propNames: readonly string[], table: TokenTable | 'theme') {
  return propNames.map(name => [name, table] as const);
}

/** Some tables have their keys with the "$" and some without: `$4` finds "4" as well as "$4". */
function lookUp<Value>(table: Table<Value>, token: string) {
  return table[token.slice(1)] ?? table[token];
}

export const isStyleProp = (name: string) => tokenTables.has(name);

export function resolveColor(color: Color, theme: Theme): string | undefined {
  if (!color.startsWith('$')) return color;
  const name = color.slice(1);
  // The theme first: `lightColors` and `tokens.color` are slow to load, and most colours need neither.
  return theme[name as ThemeKey] ?? lookUp(lightColors, color) ?? lookUp(tokens.color, color);
}

export function resolveBoxStyle(props: BoxProps & TextStyleProps, theme: Theme): ViewStyle {
  return Object.fromEntries(
    Object.entries(props).map(([name, value]) => {
      if (typeof value !== 'string' || !value.startsWith('$')) return [name, value];
      const table = tokenTables.get(name);
      if (table === 'theme') return [name, resolveColor(value as Color, theme)];
      return [name, table && lookUp(table, value)];
    }),
  );
}

export function resolveTextStyle(
  { look, ...props }: BoxProps & TextStyleProps,
  theme: Theme,
): TextStyle {
  const withLook: BoxProps & TextStyleProps = look ? { ...textLooks[look], ...props } : props;
  const {
    fontSize = '$3',
    fontFamily,
    fontWeight = 400,
    fontStyle = 'normal',
    ...others
  } = withLook;
  const faces: { normal: FontFace; italic?: FontFace } = montserrat.face[fontWeight];
  const italicFace = fontStyle === 'italic' && !fontFamily && faces.italic;

  return {
    color: theme.color,
    ...(typeof fontSize === 'number' ? { fontSize } : typeScale(fontSize)),
    fontFamily: fontFamily ?? (italicFace || faces.normal),
    // The face is bold or italic by itself. With `fontWeight` or `fontStyle` as well, phones would make it
    // bolder or more slanted still.
    ...(fontStyle === 'italic' && !italicFace && { fontStyle }),
    ...(resolveBoxStyle(others, theme) as TextStyle),
  };
}

type FontSizeStep = keyof typeof montserrat.size;

function typeScale(token: TokenIn<typeof montserrat.size>) {
  const step = Number(token.slice(1)) as FontSizeStep;
  const letterSpacing: { readonly [Key in FontSizeStep]?: number } = montserrat.letterSpacing;
  return {
    fontSize: montserrat.size[step],
    lineHeight: montserrat.lineHeight[step],
    letterSpacing: letterSpacing[step],
  };
}
