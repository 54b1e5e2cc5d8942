import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { storedKeys } from '@/services/storage/storedKeys';
import { LocationPinIcon } from '@/shell/components/tabIcons';
import { useOpenTab } from '@/shell/dashboard/tabs';
import { useKeyboardShown } from '@/shell/platform/useKeyboardShown';
import { Icon, nativeDriver, Text } from '@/theme';

const FADE_MS = 220;

/** Leads to the map, for riders who have not found a unit yet. Once dismissed, it never comes back. */
export function MapHint() {
  const { t, ts } = useAppTranslation();
  const openTab = useOpenTab();
  const isTyping = useKeyboardShown();
  const [isShown, setShown] = useState(false);
  const [animation] = useState(() => ({
    opacity: new Animated.Value(0),
    scale: new Animated.Value(0.9),
    translateY: new Animated.Value(-4),
  }));

  useEffect(() => {
    async function appear() {
      const isDismissed = await storedKeys.scanMapHintDismissed.read().catch(() => undefined);
      if (isDismissed) return;
      setShown(true);
      const spring = { friction: 7, tension: 80, ...nativeDriver };
      Animated.parallel([
        Animated.timing(animation.opacity, { toValue: 1, duration: FADE_MS, ...nativeDriver }),
        Animated.spring(animation.scale, { toValue: 1, ...spring }),
        Animated.spring(animation.translateY, { toValue: 0, ...spring }),
      ]).start();
    }
    void appear();
  }, [animation]);

  function dismiss() {
    storedKeys.scanMapHintDismissed.write(true).catch(() => {});
    const fade = { duration: FADE_MS, ...nativeDriver };
    Animated.parallel([
      Animated.timing(animation.opacity, { toValue: 0, ...fade }),
      Animated.timing(animation.scale, { toValue: 0.85, ...fade }),
      Animated.timing(animation.translateY, { toValue: -6, ...fade }),
    ]).start(() => setShown(false));
  }

  if (!isShown || isTyping) return null;

  const { opacity, scale, translateY } = animation;
  return (
    <Animated.View style={[styles.chip, { opacity, transform: [{ translateY }, { scale }] }]}>
      <Pressable
        accessibilityRole="button"
        onPress={() => openTab('map')}
        style={({ pressed }) => [styles.mapButton, pressed && styles.pressed]}
      >
        <LocationPinIcon size={20} />
        <Text look="cardLabel" color="white" flexShrink={1} numberOfLines={1} adjustsFontSizeToFit>
          {ts('dashboard.scanScreenMapHint')}
        </Text>
      </Pressable>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('dismiss')}
        onPress={dismiss}
        style={({ pressed }) => [styles.closeButton, pressed && styles.pressed]}
      >
        <Icon name="close" color="white" size={18} />
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignSelf: 'center',
    maxWidth: '100%',
    borderRadius: 20,
    backgroundColor: 'rgba(255, 255, 255, 0.18)',
  },
  mapButton: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    paddingLeft: 16,
  },
  closeButton: { width: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
});
