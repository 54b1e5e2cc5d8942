import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { brand } from '@/theme/brand';

type ArrowButtonProps = {
  label: string;
  isActive: boolean;
  color?: string;
  pointsRight?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function ArrowButton({
  label,
  isActive,
  color = isActive ? brand.teal : '#C4C4C4',
  pointsRight,
  onPress,
  style,
}: ArrowButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={!isActive}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && { opacity: 0.7 }, style]}
    >
      <Svg width={18} height={31} viewBox="0 0 18 31">
        <Path
          d={pointsRight ? 'M2.5 2.5 15.5 15.5 2.5 28.5' : 'M15.5 2.5 2.5 15.5 15.5 28.5'}
          fill="none"
          stroke={color}
          strokeWidth={4}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
