import { Pressable, StyleSheet } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { Icon } from '@/theme';
import { brand } from '@/theme/brand';

/** Floats over the screen's upper right corner, across from the back button. */
export function AddButton({ onPress }: { onPress: () => void }) {
  const { t } = useAppTranslation();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('searchformembership')}
      hitSlop={8}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Icon name="add" color="white" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    zIndex: 1,
    top: '5%',
    right: 0,
    width: 40,
    height: 40,
    margin: 16,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: brand.teal,
  },
  pressed: { opacity: 0.7 },
});
