import { Animated, Pressable, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { Text, useLoop } from '@/theme';
import { brand } from '@/theme/brand';

type SupportBannerProps = {
  onSupportPress?: () => void;
  text?: string;
  iconSize?: number;
  /** Milliseconds before the icon shakes for the first time. */
  shakeDelay?: number;
  /** Milliseconds from one shake to the next. */
  shakeInterval?: number;
};

const SHAKE_MS = 400;

/** A help banner above the bottom bar. Only the banner's icon takes presses. */
export function SupportBanner({
  onSupportPress,
  text = 'Having issues? Contact support.',
  iconSize = 95,
  shakeDelay = 2_000,
  shakeInterval = 5_000,
}: SupportBannerProps) {
  const shakePart = SHAKE_MS / shakeInterval;
  const translateX = useLoop(shakeInterval, { delayMs: shakeDelay }).interpolate({
    inputRange: [0, shakePart / 4, shakePart / 2, (shakePart * 3) / 4, shakePart, 1],
    outputRange: [0, 5, -5, 5, 0, 0],
  });

  return (
    <View style={[styles.strip, { paddingRight: iconSize + 10 }]}>
      <Text color="white" fontWeight={600} fontSize={13} textAlign="center">
        {text}
      </Text>
      <Animated.View style={[styles.icon, { transform: [{ translateX }] }]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Contact support"
          onPress={onSupportPress}
          style={({ pressed }) => pressed && { opacity: 0.8 }}
        >
          <SupportChatIcon size={iconSize} />
        </Pressable>
      </Animated.View>
    </View>
  );
}

/** A speech bubble with a headset in it. */
function SupportChatIcon({ size }: { size: number }) {
  return (
    <Svg width={size} height={(size * 91) / 97} viewBox="0 0 97 91">
      <Path
        d="M48.5 6C25 6 7 20.5 7 39.500c0 11 6 20.7 15.6 26.800L18 84l19.5-12.200c3.5.7 7.2 1.2 11 1.2 23.5 0 41.5-14.5 41.5-33.500S72 6 48.5 6Z"
        fill={brand.blue}
        stroke="white"
        strokeWidth={4}
        strokeLinejoin="round"
      />
      <Path
        d="M30 43v-4.500a18.5 18.5 0 0 1 37 0V43M67 50c0 6-5 9.5-12.5 9.5"
        fill="none"
        stroke="white"
        strokeWidth={3.5}
        strokeLinecap="round"
      />
      <Path
        d="M27 39h3.500a3 3 0 0 1 3 3v7.500a3 3 0 0 1-3 3H30a5 5 0 0 1-5-5V41a2 2 0 0 1 2-2ZM70 39h-3.500a3 3 0 0 0-3 3v7.500a3 3 0 0 0 3 3h.5a5 5 0 0 0 5-5V41a2 2 0 0 0-2-2Z"
        fill="white"
      />
      {[40.5, 48.5, 56.5].map(x => (
        <Circle key={x} cx={x} cy={43.5} r={2.7} fill="white" />
      ))}
    </Svg>
  );
}

const styles = StyleSheet.create({
  strip: {
    zIndex: 1,
    width: '100%',
    paddingVertical: 8,
    paddingLeft: 10,
    backgroundColor: brand.coral,
  },
  icon: { position: 'absolute', right: 5, top: '-110%' },
});
