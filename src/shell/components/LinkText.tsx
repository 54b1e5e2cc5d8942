import { Text, type TextProps } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

const fontSize = getResponsiveFontSize('small');
const lineHeight = fontSize * 1.3;
// Makes the link 44 points high for fingers. A negative margin keeps the lines around it in place.
const touchPadding = (44 - lineHeight) / 2;

export function LinkText(props: TextProps) {
  return (
    <Text
      look="note"
      accessibilityRole="link"
      color={brand.blue}
      textDecorationLine="underline"
      lineHeight={lineHeight}
      paddingVertical={touchPadding}
      marginVertical={-touchPadding}
      {...props}
    />
  );
}
