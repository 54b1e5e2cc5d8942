import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { Pressable, StyleSheet, type ViewStyle } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { replaceRoute } from '@/services/auth';
import { onHardwareBack } from '@/shell/platform/hardwareBack';
import { Icon } from '@/theme';

function backToPhone() {
  replaceRoute('/sign-up');
  return true;
}

/** Lets a rider mend the number. The phone's own back button, left alone, would end the app. */
export function BackToPhone({ style }: { style: ViewStyle }) {
  const { t } = useAppTranslation();
  useFocusEffect(useCallback(() => onHardwareBack(backToPhone), []));

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('back')}
      hitSlop={8}
      onPress={backToPhone}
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
    backgroundColor: 'white',
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.2)',
  },
  pressed: { opacity: 0.7 },
});
