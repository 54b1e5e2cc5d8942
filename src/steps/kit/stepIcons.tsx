import { Image } from 'expo-image';
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Path, Rect, type SvgProps } from 'react-native-svg';

import { brand } from '@/theme/brand';

import { cameraPath } from './itemPaths';

type CalendarIconProps = SvgProps & { color?: string; size?: number };

export function CalendarIcon({ color = brand.amber, size = 16, ...props }: CalendarIconProps) {
  return (
    <Svg width={size} height={size * 1.125} viewBox="0 0 16 18" {...props}>
      <Path d="M4.5 1v3M11.5 1v3" stroke={color} strokeWidth={1.6} strokeLinecap="round" />
      <Rect
        x={0.75}
        y={2.75}
        width={14.5}
        height={14.5}
        rx={2}
        fill="none"
        stroke={color}
        strokeWidth={1.5}
      />
      <Path d="M.75 7V4.75a2 2 0 0 1 2-2h10.5a2 2 0 0 1 2 2V7Z" fill={color} />
      <Rect x={3.2} y={11.2} width={3.6} height={3.6} rx={0.6} fill={color} />
    </Svg>
  );
}

type CameraButtonProps = {
  /** A factor: 1 draws the button 43 wide. */
  size?: number;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function CameraButton({ size = 1, onPress, disabled = false, style }: CameraButtonProps) {
  const width = 43 * size;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Camera"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.camera,
        { width, height: width, borderRadius: width / 2 },
        pressed && styles.pressed,
        disabled && styles.disabled,
        style,
      ]}
    >
      <Svg width={width} height={width} viewBox="0 0 43 43">
        <Path d={cameraPath} transform="translate(1 1)" fill="white" fillRule="evenodd" />
      </Svg>
    </Pressable>
  );
}

type SmallImageContainerProps = {
  source: string;
  width?: number;
  height?: number;
  borderColor?: string;
  onPress?: () => void;
};

/** A thumbnail of the photo that the rider has taken. */
export function SmallImageContainer({
  source,
  width = 26,
  height = 42,
  borderColor = brand.lime,
  onPress,
}: SmallImageContainerProps) {
  return (
    <Pressable
      accessibilityRole="imagebutton"
      accessibilityLabel="Photo"
      hitSlop={8}
      onPress={onPress}
      style={[styles.photo, { width, height, borderColor }]}
    >
      <Image source={source} contentFit="cover" style={StyleSheet.absoluteFill} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  camera: {
    marginRight: 30,
    backgroundColor: brand.coral,
    boxShadow: '0 2px 3px rgba(0, 0, 0, 0.2)',
  },
  pressed: { backgroundColor: '#E06E65', opacity: 0.85, transform: [{ scale: 0.96 }] },
  disabled: { backgroundColor: brand.disabled, opacity: 0.6 },
  photo: {
    marginRight: 32,
    borderWidth: 1,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: 'white',
    boxShadow: '0 1px 1.5px rgba(0, 0, 0, 0.2)',
  },
});
