import { useIsFocused, usePathname } from 'expo-router';
import { Animated, Pressable, StyleSheet, Text, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { useLoop } from '@/theme';
import { brand } from '@/theme/brand';
import { ACCESSIBILITY_CONFIG, getResponsiveFontSize } from '@/theme/textScaling';

import { useKeyboardShown } from '../platform/useKeyboardShown';
import { ActionBanner } from './ActionBanner';
import { shake, SHAKE_MS } from './shake';
import { tabNames, tabs, useOpenTab, type TabName } from './tabs';

type BottomNavProps = { showActionPrompt?: boolean; actionPromptText?: string };

export function BottomNav({ showActionPrompt = false, actionPromptText }: BottomNavProps) {
  const { ts } = useAppTranslation();
  const isScanning = usePathname() === tabs.scan.path;
  const isTyping = useKeyboardShown();
  // A ride's screen may cover the dashboard for hours, during which the scan tab need not shake.
  const isScanTabShaking = useIsFocused() && showActionPrompt;
  if (isTyping) return null;

  return (
    <View>
      {showActionPrompt && !isScanning && (
        <ActionBanner text={actionPromptText || ts('dashboard.scanQR')} />
      )}
      <View role="tablist" style={styles.bar}>
        {tabNames.map(name => (
          <TabButton key={name} name={name} isShaking={name === 'scan' && isScanTabShaking} />
        ))}
      </View>
    </View>
  );
}

function TabButton({ name, isShaking }: { name: TabName; isShaking: boolean }) {
  const { tc } = useAppTranslation();
  const openTab = useOpenTab();
  const { path, Icon } = tabs[name];
  const isActive = usePathname() === path;
  const color = isActive ? brand.teal : 'white';
  const translateX = useLoop(SHAKE_MS, { isRunning: isShaking }).interpolate(shake);

  return (
    <Pressable
      role="tab"
      aria-selected={isActive}
      style={({ pressed }) => [styles.tab, pressed && { opacity: 0.7 }]}
      onPress={() => openTab(name)}
    >
      <Animated.View style={[styles.content, { transform: [{ translateX }] }]}>
        <Icon color={color} size={24} />
        <Text
          {...ACCESSIBILITY_CONFIG}
          style={[styles.label, { color }]}
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.6}
        >
          {tc(`bottomNav.${name}`)}
        </Text>
      </Animated.View>
    </Pressable>
  );
}

const HEIGHT_BELOW_TABS = 60;

const styles = StyleSheet.create({
  bar: {
    minHeight: 80 + HEIGHT_BELOW_TABS,
    flexDirection: 'row',
    // Extends the bar's colour below the page's safe area, behind the phone's own buttons.
    paddingBottom: HEIGHT_BELOW_TABS,
    marginBottom: -HEIGHT_BELOW_TABS,
    backgroundColor: brand.navy,
  },
  tab: { flex: 1, minWidth: 50, alignItems: 'center', justifyContent: 'center' },
  content: { alignItems: 'center', gap: 6 },
  label: { fontFamily: 'MontserratBold', fontSize: getResponsiveFontSize('tiny') },
});
