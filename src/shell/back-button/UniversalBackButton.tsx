import { Pressable, StyleSheet } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { Icon } from '@/theme';

import { useBackButton } from './BackButtonProvider';

/** Floats over the screen's upper left corner while the back button is shown at all. */
export function UniversalBackButton({ customOnPress }: { customOnPress?: () => void }) {
  const { showBackButton, handleBack } = useBackButton();
  const { t } = useAppTranslation();
  if (!showBackButton) return null;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('back')}
      hitSlop={8}
      onPress={customOnPress ?? handleBack}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Icon name="arrow-back" size={24} color="black" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    zIndex: 1,
    top: '5%',
    left: 0,
    margin: 16,
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.2)',
  },
  pressed: { opacity: 0.7 },
});
