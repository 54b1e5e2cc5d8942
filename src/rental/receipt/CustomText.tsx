import { Text, type TextProps } from '@/theme';
import { getResponsiveFontSize, type FontSizeName } from '@/theme/textScaling';

type CustomTextProps = TextProps & {
  weight?: keyof typeof weights;
  /** Only the medium weight has a slanted face. */
  italic?: boolean;
  /** Points as they are, or a named size that follows the phone's. */
  size?: number | FontSizeName;
  /** Spaces lines and letters as the rest of the app does. */
  uiKit?: boolean;
};

const weights = { normal: 400, medium: 500, semibold: 600, bold: 700 } as const;

/** A text that may shrink to fit its line. */
export function CustomText({
  weight = 'normal',
  italic = false,
  size,
  uiKit = false,
  style,
  ...props
}: CustomTextProps) {
  const fontSize = typeof size === 'string' ? getResponsiveFontSize(size) : size;
  const lineHeight = fontSize && fontSize * 1.4;

  return (
    <Text
      minimumFontScale={0.8}
      fontWeight={weights[weight]}
      fontStyle={italic && weight === 'medium' ? 'italic' : 'normal'}
      fontSize={fontSize}
      {...props}
      style={[!uiKit && { lineHeight, letterSpacing: 0.25 }, style]}
    />
  );
}
