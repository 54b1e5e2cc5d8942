import { Pressable, StyleSheet, View } from 'react-native';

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

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    padding: 16,
  },
});
