import { Text, type TextProps } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

const fontSize = getResponsiveFontSize('small');
const lineHeight = fontSize * 1.3;
// A fingertip needs more room than a line of small text has; the margin takes it back.
const room = (44 - lineHeight) / 2;

export function LinkText(props: TextProps) {
  return (
    <Text
      look="note"
      accessibilityRole="link"
      color={brand.blue}
      textDecorationLine="underline"
      lineHeight={lineHeight}
      paddingVertical={room}
      marginVertical={-room}
      {...props}
    />
  );
}
