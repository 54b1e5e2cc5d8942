import { Image } from 'expo-image';
import { Animated, Pressable, StyleSheet, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { usePressScale } from '@/shell/components/usePressScale';
import { useSingleTap } from '@/shell/components/useSingleTap';
import { SystemBanner } from '@/steps/kit/SystemBanner';
import { Row, Text } from '@/theme';
import { brand } from '@/theme/brand';

import { Chevron } from './Chevron';

type RentalCardProps = {
  system_gid: string;
  equipmentType: string;
  equipmentNumber: string | number;
  /** The logo in the corner of the system's picture. */
  logoImage: number;
  onPress?: () => void;
  onEndRental?: () => void;
};

/** An active rental. */
export function RentalCard({
  system_gid,
  equipmentType,
  equipmentNumber,
  logoImage,
  onPress,
  onEndRental,
}: RentalCardProps) {
  const { tc } = useAppTranslation();
  const press = usePressScale();
  const handlePress = useSingleTap(() => onPress?.());
  const name = `${equipmentType} ${equipmentNumber}`.trim();

  return (
    <Animated.View style={[styles.card, press.style]}>
      {/* Behind the "End Rental" button, not around it, so that screen readers find both. */}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={name}
        style={StyleSheet.absoluteFill}
        onPress={handlePress}
        {...press.handlers}
      />
      <View aria-hidden style={styles.banner}>
        <SystemBanner system_gid={system_gid} style={StyleSheet.absoluteFill} />
        <View style={styles.logoTab}>
          <Image source={logoImage} contentFit="contain" style={styles.logo} />
        </View>
      </View>

      <View style={styles.details}>
        <View aria-hidden style={styles.unitName}>
          <Text look="cardText" {...fitOnOneLine}>
            {equipmentType}
          </Text>
          <Row alignItems="center" justifyContent="space-between" gap={4}>
            <Text look="cardTitle" {...fitOnOneLine} flexShrink={1}>
              {equipmentNumber}
            </Text>
            <Chevron />
          </Row>
        </View>
        {onEndRental && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`${tc('rentalCard.endRental')} ${name}`}
            hitSlop={6}
            style={({ pressed }) => [styles.endButton, pressed && { opacity: 0.8 }]}
            onPress={onEndRental}
          >
            <Text {...fitOnOneLine} fontWeight={600} fontSize={13} color="white">
              {tc('rentalCard.endRental')}
            </Text>
          </Pressable>
        )}
      </View>
    </Animated.View>
  );
}

const fitOnOneLine = { numberOfLines: 1, adjustsFontSizeToFit: true, minimumFontScale: 0.7 };

const styles = StyleSheet.create({
  card: {
    minHeight: 90,
    flexDirection: 'row',
    borderRadius: 14,
    backgroundColor: 'white',
    boxShadow: '0 2px 8px rgba(22, 35, 62, 0.16)',
  },
  banner: {
    width: '45%',
    overflow: 'hidden',
    borderTopLeftRadius: 14,
    borderBottomLeftRadius: 14,
    pointerEvents: 'none',
  },
  logoTab: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    width: '45%',
    height: '30%',
    minHeight: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopRightRadius: 10,
    backgroundColor: 'white',
  },
  logo: { width: '85%', height: '85%' },
  details: { flex: 1, gap: 8, padding: 12, justifyContent: 'center', pointerEvents: 'box-none' },
  unitName: { pointerEvents: 'none' },
  endButton: {
    minHeight: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: brand.coral,
  },
});
