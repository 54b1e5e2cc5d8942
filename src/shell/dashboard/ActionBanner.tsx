import { Pressable, StyleSheet, Text, View } from 'react-native';

import { ACCESSIBILITY_CONFIG, getResponsiveFontSize } from '@/theme/textScaling';

import { tabNames, useOpenTab } from './tabs';

/** Invites the rider to scan a unit, with an arrow to the scan tab. A press opens the map of all units. */
export function ActionBanner({ text }: { text: string }) {
  const openTab = useOpenTab();

  return (
    <Pressable
      accessibilityRole="button"
      style={({ pressed }) => [styles.banner, pressed && { opacity: 0.85 }]}
      onPress={() => openTab('map')}
    >
      <Text
        {...ACCESSIBILITY_CONFIG}
        style={styles.text}
        numberOfLines={2}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
      >
        {text}
      </Text>
      <View style={styles.pointer} />
    </Pressable>
  );
}

const BANNER_COLOR = '#FF7766';
const scanTabCentrePercent = ((tabNames.indexOf('scan') + 0.5) / tabNames.length) * 100;

const styles = StyleSheet.create({
  banner: {
    zIndex: 1,
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: BANNER_COLOR,
  },
  text: {
    color: 'white',
    fontFamily: 'MontserratBold',
    fontSize: getResponsiveFontSize('medium'),
    textAlign: 'center',
  },
  pointer: {
    position: 'absolute',
    top: '100%',
    left: `${scanTabCentrePercent}%`,
    marginLeft: -10,
    borderWidth: 10,
    borderBottomWidth: 0,
    borderColor: 'transparent',
    borderTopColor: BANNER_COLOR,
  },
});
