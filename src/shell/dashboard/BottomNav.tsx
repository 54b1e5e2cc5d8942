import { router, usePathname, type Href } from 'expo-router';
import { useEffect, useState, type ComponentType } from 'react';
import { Keyboard, Pressable, StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useAppTranslation } from '@/localisation';
import { ACCESSIBILITY_CONFIG, getResponsiveFontSize } from '@/services/textScaling';

import { BrandMarkIcon, LocationPinIcon, PersonIcon, ScanFrameIcon } from '../components/tabIcons';

type Tab = {
  name: 'scan' | 'home' | 'map' | 'account';
  path: string;
  /** The address "/" alone would be the app's start. */
  href: Href;
  Icon: ComponentType<{ color: string; size: number }>;
};

const tabs: Tab[] = [
  { name: 'scan', path: '/scan', href: '/(dashboard)/scan', Icon: ScanFrameIcon },
  { name: 'home', path: '/', href: '/(dashboard)', Icon: BrandMarkIcon },
  { name: 'map', path: '/map', href: '/(dashboard)/map', Icon: LocationPinIcon },
  { name: 'account', path: '/profile', href: '/(dashboard)/profile', Icon: PersonIcon },
];

type BottomNavProps = { showActionPrompt?: boolean; actionPromptText?: string };

export function BottomNav({ showActionPrompt = false, actionPromptText }: BottomNavProps) {
  const { tc, ts } = useAppTranslation();
  const path = usePathname();
  const isTyping = useKeyboardShown();
  if (isTyping) return null;

  function open({ name, path: tabPath, href }: Tab) {
    if (tabPath === path && name !== 'scan') return;
    // Home stays below the one other tab, so a back press leads there and no map or camera is
    // left running underneath.
    if (path === '/') router.navigate(href);
    else router.dismissTo(href);
  }

  return (
    <View>
      {showActionPrompt && path !== '/scan' && (
        <Pressable
          accessibilityRole="button"
          style={({ pressed }) => [styles.banner, pressed && { opacity: 0.85 }]}
          onPress={() => tabs.filter(tab => tab.name === 'map').forEach(open)}
        >
          <Text
            {...ACCESSIBILITY_CONFIG}
            style={styles.prompt}
            numberOfLines={2}
            adjustsFontSizeToFit
            minimumFontScale={0.7}
          >
            {actionPromptText || ts('dashboard.scanQR')}
          </Text>
          <View style={styles.pointer} />
        </Pressable>
      )}
      <View role="tablist" style={styles.bar}>
        {tabs.map(tab => {
          const isActive = tab.path === path;
          const color = isActive ? '#00B7BD' : '#FFFFFF';
          return (
            <Pressable
              key={tab.name}
              role="tab"
              aria-selected={isActive}
              style={({ pressed }) => [styles.tab, pressed && { opacity: 0.7 }]}
              onPress={() => open(tab)}
            >
              <Animated.View
                style={[styles.label, tab.name === 'scan' && showActionPrompt && shake]}
              >
                <tab.Icon color={color} size={24} />
                <Text
                  {...ACCESSIBILITY_CONFIG}
                  style={[styles.name, { color }]}
                  numberOfLines={1}
                  adjustsFontSizeToFit
                  minimumFontScale={0.6}
                >
                  {tc(`bottomNav.${tab.name}`)}
                </Text>
              </Animated.View>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

function useKeyboardShown() {
  const [isShown, setShown] = useState(false);

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => setShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setShown(false)),
    ];
    return () => subscriptions.forEach(subscription => subscription.remove());
  }, []);

  return isShown;
}

const SHAKE_STEP_MS = 50;
const SHAKE_REST_MS = 3_000;
const shakeOffsets = [0, -2, 2, -2, 2, -1, 1, 0];
const shakeMs = (shakeOffsets.length - 1) * SHAKE_STEP_MS + SHAKE_REST_MS;

const shake = {
  animationName: Object.fromEntries(
    [...shakeOffsets, 0].map((translateX, step) => [
      `${step < shakeOffsets.length ? (step * SHAKE_STEP_MS * 100) / shakeMs : 100}%`,
      { transform: [{ translateX }] },
    ]),
  ),
  animationDuration: shakeMs,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

const scanTabCentre = `${((tabs.findIndex(tab => tab.name === 'scan') + 0.5) * 100) / tabs.length}%`;

const styles = StyleSheet.create({
  banner: {
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: '#FF7766',
    zIndex: 1,
  },
  prompt: {
    color: 'white',
    fontWeight: 'bold',
    fontSize: getResponsiveFontSize('medium'),
    textAlign: 'center',
  },
  pointer: {
    position: 'absolute',
    top: '100%',
    left: scanTabCentre as `${number}%`,
    marginLeft: -10,
    borderTopWidth: 10,
    borderLeftWidth: 10,
    borderRightWidth: 10,
    borderTopColor: '#FF7766',
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  bar: {
    minHeight: 80,
    flexDirection: 'row',
    alignItems: 'stretch',
    backgroundColor: '#182F59',
  },
  tab: { flex: 1, minWidth: 50, alignItems: 'center', justifyContent: 'center' },
  label: { alignItems: 'center', gap: 6 },
  name: { fontFamily: 'MontserratBold', fontSize: getResponsiveFontSize('tiny') },
});
