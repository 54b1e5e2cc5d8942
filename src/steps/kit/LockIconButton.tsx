import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';

import { useAppTranslation } from '@/localisation';
import { LinkText } from '@/shell/components/LinkText';
import { brand } from '@/theme/brand';

import { BouncingDots } from './BouncingDots';

type LockIconButtonProps = {
  onPress?: () => void;
  /** Shows bouncing dots, and takes no press. */
  loading?: boolean;
  disabled?: boolean;
  /** A factor: 1 draws the lock 50 wide and 33 high. */
  size?: number;
  color?: string;
  loadingColor?: string;
  /** Draws a closed lock instead of an open one. */
  showLock?: boolean;
  /** Shows `text` as a link instead of the lock. */
  showLink?: boolean;
  text?: string;
  style?: StyleProp<ViewStyle>;
  /** What a press does, for riders who cannot see the lock. */
  accessibilityLabel?: string;
};

export function LockIconButton({
  onPress,
  loading = false,
  disabled = false,
  size = 1,
  color = brand.blue,
  loadingColor = brand.movingLock,
  showLock = false,
  showLink = false,
  text,
  style,
  accessibilityLabel = showLock ? 'Lock' : 'Unlock',
}: LockIconButtonProps) {
  const { t } = useAppTranslation();
  const linkText = showLink ? text : undefined;

  return (
    <Pressable
      accessibilityRole={loading ? 'progressbar' : 'button'}
      accessibilityLabel={loading ? t('loading') : linkText || accessibilityLabel}
      aria-busy={loading}
      disabled={disabled || loading}
      hitSlop={6}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        pressed && styles.pressed,
        disabled && { opacity: 0.5 },
        style,
      ]}
    >
      {({ pressed }) => (
        <View style={styles.content}>
          {Boolean(linkText) && (
            <LinkText fontSize={13} marginLeft="-38%">
              {linkText}
            </LinkText>
          )}
          {!linkText && loading && <BouncingDots color={loadingColor} gap={3} padding={5} />}
          {!linkText && !loading && (
            <Svg width={50 * size} height={33 * size} viewBox="0 0 50 33">
              <Rect
                x={0.85}
                y={1}
                width={48.3}
                height={31}
                rx={14.15}
                fill="none"
                stroke={color}
                strokeWidth={pressed ? 2.2 : 1.70414}
              />
              <Padlock isOpen={!showLock} color={pressed ? '#3570A7' : color} />
            </Svg>
          )}
        </View>
      )}
    </Pressable>
  );
}

function Padlock({ isOpen, color }: { isOpen: boolean; color: string }) {
  return (
    <>
      <Rect x={19} y={14.5} width={13} height={9.5} rx={2} fill={color} />
      <Path
        d={isOpen ? 'M21.7 15v-2.6a3.3 3.3 0 0 1 6.4-1.1' : 'M22 15v-2.2a3.5 3.5 0 0 1 7 0V15'}
        fill="none"
        stroke={color}
        strokeWidth={isOpen ? 2 : 2.5}
        strokeLinecap="round"
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: 8,
    borderRadius: 20,
    backgroundColor: 'white',
  },
  pressed: { opacity: 0.7, transform: [{ scale: 0.97 }] },
  content: { minWidth: 50, minHeight: 33, alignItems: 'center', justifyContent: 'center' },
});
