import { Text, type TextProps } from '@/theme';
import { getResponsiveFontSize, type FontSizeName } from '@/theme/textScaling';

type CustomTextProps = TextProps & {
  weight?: keyof typeof weights;
  /** Ignored unless the weight is medium: the app has no other italic font. */
  italic?: boolean;
  /** A number is used as it is, a named size adapts to the screen. */
  size?: number | FontSizeName;
  /** Uses the UI kit's line height and letter spacing. */
  uiKit?: boolean;
};

const weights = { normal: 400, medium: 500, semibold: 600, bold: 700 } as const;

/** A text for receipts. */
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
