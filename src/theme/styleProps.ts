import type { TextStyle, ViewStyle } from 'react-native';

import { lightColors } from './colors';
import type { config } from './config';
import { montserrat, type FontFace } from './fonts';
import { textLooks } from './textLooks';
import { tokens } from './tokens';

export type ThemeName = 'light' | 'dark';
type ThemeKey = keyof typeof config.themes.light;
export type Theme = { readonly [Key in ThemeKey]?: string };

type Reference<Table> = `$${keyof Table & (string | number)}`;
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

/** A token of the theme or the colour table, or a plain colour. */
export type Color = `$${ThemeKey | keyof typeof tokens.color}` | PlainColor;
export type Size = SizeToken | Percentage | 'auto' | number;
export type Space = SpaceToken | Percentage | 'auto' | number;

type ValuesOf<Name extends PropertyKey, Value> = { [Key in Name]?: Value };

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

/** The style properties that every component of the kit takes as props. */
export type BoxProps = ValuesOf<(typeof spaceProps)[number], Space> &
  ValuesOf<(typeof sizeProps)[number], Size> &
  ValuesOf<(typeof radiusProps)[number], Reference<typeof tokens.radius> | number> &
  ValuesOf<'backgroundColor' | 'borderColor', Color> &
  ValuesOf<'zIndex', Reference<typeof tokens.zIndex> | number> &
  Pick<ViewStyle, (typeof plainProps)[number]>;

export type LetterProps = {
  /** A text that has a name in the theme. */
  look?: keyof typeof textLooks;
  color?: Color;
  /** A step of the type scale, which brings its line height and letter spacing, or points. */
  fontSize?: Reference<typeof montserrat.size> | number;
  fontFamily?: FontFace;
  /** Picks the Montserrat face of that weight. */
  fontWeight?: keyof typeof montserrat.face | `${keyof typeof montserrat.face}`;
  fontStyle?: 'normal' | 'italic';
} & Pick<TextStyle, (typeof textProps)[number]>;

type Table<Value> = { readonly [reference: string]: Value };
type Values = Table<string | number>;

const none: Values = {};
/** Stands for the theme and the colour table. */
const colors: Values = {};

const scales = new Map<string, Values>([
  ...tableFor(spaceProps, tokens.space),
  ...tableFor(sizeProps, tokens.size),
  ...tableFor(radiusProps, tokens.radius),
  ...tableFor(colorProps, colors),
  ...tableFor(['zIndex'], tokens.zIndex),
  ...tableFor([...plainProps, ...textProps], none),
  ...tableFor(['look', 'fontSize', 'fontFamily', 'fontWeight', 'fontStyle'], none),
]);

function tableFor(names: readonly string[], table: Values) {
  return names.map(name => [name, table] as const);
}

/** `$4` stands for the key 4, and `$-4` for "-4" or "$-4". */
function lookUp<Value>(table: Table<Value>, reference: string) {
  return table[reference.slice(1)] ?? table[reference];
}

export const isStyleProp = (name: string) => scales.has(name);

export function resolveColor(color: Color, theme: Theme): string | undefined {
  if (!color.startsWith('$')) return color;
  const name = color.slice(1);
  // The tables of hues are made when a colour first comes from them.
  return theme[name as ThemeKey] ?? lookUp(lightColors, color) ?? lookUp(tokens.color, color);
}

/** The React Native style that the props stand for. */
export function resolveBox(props: BoxProps & LetterProps, theme: Theme): ViewStyle {
  return Object.fromEntries(
    Object.entries(props).map(([name, value]) => {
      if (typeof value !== 'string' || !value.startsWith('$')) return [name, value];
      const table = scales.get(name);
      if (table === colors) return [name, resolveColor(value as Color, theme)];
      return [name, table && lookUp(table, value)];
    }),
  );
}

type Step = keyof typeof montserrat.size;

export function resolveText({ look, ...props }: BoxProps & LetterProps, theme: Theme): TextStyle {
  const letters: BoxProps & LetterProps = look ? { ...textLooks[look], ...props } : props;
  const {
    fontSize = '$3',
    fontFamily,
    fontWeight = 400,
    fontStyle = 'normal',
    ...others
  } = letters;
  const faces: { normal: FontFace; italic?: FontFace } = montserrat.face[fontWeight];
  // A face has its weight and slant drawn in. Asked for them again, phones fake them on top.
  const drawnItalic = fontStyle === 'italic' && !fontFamily && faces.italic;

  return {
    color: theme.color,
    ...(typeof fontSize === 'number' ? { fontSize } : typeScale(fontSize)),
    fontFamily: fontFamily ?? (drawnItalic || faces.normal),
    ...(fontStyle === 'italic' && !drawnItalic && { fontStyle }),
    ...(resolveBox(others, theme) as TextStyle),
  };
}

function typeScale(reference: Reference<typeof montserrat.size>) {
  const step = Number(reference.slice(1)) as Step;
  const letterSpacing: { readonly [Key in Step]?: number } = montserrat.letterSpacing;
  return {
    fontSize: montserrat.size[step],
    lineHeight: montserrat.lineHeight[step],
    letterSpacing: letterSpacing[step],
  };
}
