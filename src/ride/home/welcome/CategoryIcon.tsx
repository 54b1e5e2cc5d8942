import { Pressable, StyleSheet } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';

import { brand } from '@/theme/brand';

type CategoryIconProps = {
  category: keyof typeof drawings;
  isCurrent: boolean;
  onPress: () => void;
};

export function CategoryIcon({ category, isCurrent, onPress }: CategoryIconProps) {
  const { label, color, lineColor, filledPath, linePath } = drawings[category];
  const size = isCurrent ? 60 : 55;

  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={label}
      aria-checked={isCurrent}
      onPress={onPress}
      style={({ pressed }) => [styles.target, pressed && { opacity: 0.7 }]}
    >
      <Svg width={size} height={size} viewBox="0 0 43 43" fill="none">
        {isCurrent && <Rect width={43} height={43} rx={4} fill={color} fillOpacity={0.24} />}
        <Path d={filledPath} fill={color} />
        <Path
          d={linePath}
          stroke={lineColor}
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </Pressable>
  );
}

/** The SVG paths of each icon, for a view box of 43 by 43. */
const drawings = {
  bike: {
    label: 'Bikes',
    color: '#00C4C7',
    lineColor: brand.teal,
    filledPath: 'M21.500 25.500a2 2 0 1 1 0 4 2 2 0 0 1 0-4Z',
    linePath:
      'M11.500 20.500a7 7 0 1 1 0 14 7 7 0 0 1 0-14ZM31.500 20.500a7 7 0 1 1 0 14 7 7 0 0 1 0-14Z' +
      'M11.500 27.500L16.500 16.500H28.500L21.500 27.500H11.500M21.500 27.500L15.500 12.500M12.500 12.500H18.500M31.500 27.500L27 10.500H31.500',
  },
  kayak: {
    label: 'Kayaks',
    color: brand.coral,
    lineColor: brand.coral,
    filledPath:
      'M6 37C7 25 25 7 37 6 36 18 18 36 6 37ZM17 22.500Q16 25.500 18 26.500T22.500 24.500L25 22Q27 19.500 25.500 17.500T21 18.500Z',
    linePath: 'M10 10L33 33M7.500 10.500L10.500 7.500M32.500 35.500L35.500 32.500',
  },
  // Texts and pictures call lawn games "door".
  door: {
    label: 'Lawn games',
    color: '#CF6EAC',
    lineColor: '#CF6EAC',
    filledPath:
      'M27 21a1.500 1.500 0 0 1 1.500 1.500v3a1.500 1.500 0 0 1-3 0v-3A1.500 1.500 0 0 1 27 21Z',
    linePath:
      'M12 6.500H31Q32 6.500 32 7.500V35.500Q32 36.500 31 36.500H12Q11 36.500 11 35.500V7.500Q11 6.500 12 6.500ZM16.500 11.500H26.500M16.500 15H26.500',
  },
};

const styles = StyleSheet.create({
  target: { width: 60, height: 60, alignItems: 'center', justifyContent: 'center' },
});
