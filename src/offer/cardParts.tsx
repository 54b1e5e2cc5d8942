import { Pressable, StyleSheet, View } from 'react-native';

import { Row, Text, type StackProps, type TextProps } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

type CardContentProps = {
  onPress?: () => void;
  disabled?: boolean;
  /** False: screen readers find the controls in the row instead of the row itself. */
  accessible?: boolean;
  children: React.ReactNode;
};

/** The row that fills a card. Without `onPress` it is no button. */
export function CardContent({ onPress, accessible = true, children, ...props }: CardContentProps) {
  return onPress ? (
    <Pressable
      accessible={accessible}
      focusable={accessible}
      accessibilityRole={accessible ? 'button' : undefined}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && { opacity: 0.7 }]}
      {...props}
    >
      {children}
    </Pressable>
  ) : (
    <View style={styles.row}>{children}</View>
  );
}

export const MembershipText = (props: TextProps) => (
  <Text
    color={brand.text}
    fontWeight={600}
    fontSize={getResponsiveFontSize('micro')}
    marginRight={8}
    {...props}
  />
);

export const BenefitsText = (props: TextProps) => (
  <Text
    color={brand.stepText}
    fontWeight={700}
    fontSize={13}
    marginVertical={4}
    maxFontSizeMultiplier={1.3}
    {...props}
  />
);

/** Holds a membership's logo at the start of its card. */
export const VexoLogoContainer = (props: StackProps) => (
  <Row
    alignSelf="flex-start"
    alignItems="center"
    paddingRight={10}
    paddingVertical={4}
    borderRadius={20}
    {...props}
  />
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    padding: 16,
  },
});
