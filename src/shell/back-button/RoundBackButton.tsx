import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { Icon } from '@/theme';

type RoundBackButtonProps = { onPress: () => void; style?: StyleProp<ViewStyle> };

/** Floats over the upper left corner of the screen, unless `style` places it elsewhere. */
export function RoundBackButton({ onPress, style = styles.corner }: RoundBackButtonProps) {
  const { t } = useAppTranslation();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('back')}
      hitSlop={8}
      onPress={onPress}
      style={({ pressed }) => [styles.button, style, pressed && styles.pressed]}
    >
      <Icon name="arrow-back" color="black" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    zIndex: 1,
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.2)',
  },
  corner: { top: '5%', left: 0, margin: 16 },
  pressed: { opacity: 0.7 },
});
