import { Text, type TextProps } from '@/theme';
import { getResponsiveFontSize, type FontSizeName } from '@/theme/textScaling';

type Weight = 'normal' | 'medium' | 'semibold' | 'bold';

type CustomTextProps = TextProps & {
  weight?: Weight;
  /** Only the medium weight has a slanted face. */
  italic?: boolean;
  /** Points as they are, or a named size that follows the phone's. */
  size?: number | FontSizeName;
  /** Spaces lines and letters as the rest of the app does. */
  uiKit?: boolean;
};

const faces = {
  normal: 'Montserrat',
  medium: 'MontserratMedium',
  semibold: 'MontserratSemiBold',
  bold: 'MontserratBold',
} as const satisfies Record<Weight, string>;

/** A text that may shrink to fit its line. */
export function CustomText({
  weight = 'normal',
  italic = false,
  size,
  uiKit = false,
  style,
  ...props
}: CustomTextProps) {
  const fontFamily = italic && weight === 'medium' ? 'MontserratMediumItalic' : faces[weight];
  const fontSize = typeof size === 'string' ? getResponsiveFontSize(size) : size;
  const lineHeight = fontSize && fontSize * 1.4;

  return (
    <Text
      minimumFontScale={0.8}
      fontFamily={fontFamily}
      fontSize={fontSize}
      {...props}
      style={[!uiKit && { lineHeight, letterSpacing: 0.25 }, style]}
    />
  );
}
