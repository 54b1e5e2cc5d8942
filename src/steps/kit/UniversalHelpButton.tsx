import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/theme';

type UniversalHelpButtonProps = { onClick: () => void; showButton?: boolean };

export function UniversalHelpButton({ onClick, showButton = true }: UniversalHelpButtonProps) {
  const { top } = useSafeAreaInsets();
  if (!showButton) return null;

  return (
    <View style={[styles.place, { top: Math.max(top, 10) }]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Help"
        hitSlop={4}
        onPress={onClick}
        style={({ pressed }) => [styles.button, pressed && { opacity: 0.7 }]}
      >
        <Icon name="help-circle" size={24} color="black" />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 0, zIndex: 1_000, padding: 16 },
  button: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.2)',
  },
});
