import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/theme';
import { brand } from '@/theme/brand';

type RetakeButtonProps = { label: string; onPress: () => void; style: StyleProp<ViewStyle> };

/** A button over the photo that leads back to the camera. `style` sets its position. */
export function RetakeButton({ label, onPress, style }: RetakeButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={10}
      onPress={onPress}
      style={({ pressed }) => [styles.button, style, pressed && { opacity: 0.7 }]}
    >
      <Icon name="camera" color="white" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    zIndex: 1,
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: brand.blue,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.3)',
  },
});
