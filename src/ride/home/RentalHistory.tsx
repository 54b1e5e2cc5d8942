import { format } from 'date-fns/format';
import { Image } from 'expo-image';
import { Animated, Pressable, StyleSheet } from 'react-native';

import { useAuth } from '@/services/auth';
import { getStationIconUrl, useStationIcon } from '@/services/procedures';
import type { Rental } from '@/services/records';
import { usePressScale } from '@/shell/components/usePressScale';
import { useSingleTap } from '@/shell/components/useSingleTap';
import { Column, Text } from '@/theme';
import { brand } from '@/theme/brand';

import { Chevron } from './Chevron';

type RentalHistoryProps = { rental: Rental; onPress: (rental: Rental) => void };

/** An ended rental, as a row of the history. */
export function RentalHistory({ rental, onPress }: RentalHistoryProps) {
  const { start, hardware, system } = rental;
  const { user } = useAuth();
  const { data: icon } = useStationIcon(user.phone, user.userToken, start?.station?.id);
  const press = usePressScale(pressedSpring, releasedSpring);
  const handlePress = useSingleTap(() => onPress(rental));

  return (
    <Animated.View style={press.style}>
      <Pressable
        accessibilityRole="button"
        style={styles.row}
        onPress={handlePress}
        {...press.handlers}
      >
        <Image
          source={getStationIconUrl(icon, system?.logo_url ?? '') || undefined}
          placeholder={placeholder}
          placeholderContentFit="cover"
          transition={500}
          style={styles.picture}
        />
        <Column flex={1}>
          {start?.station?.name && (
            <Text {...smallText} minimumFontScale={0.9} fontWeight={700}>
              {start.station.name}
            </Text>
          )}
          <Text {...smallText}>
            {[hardware?.hardware_product_name || 'Unknown', hardware?.number].join(' ')}
          </Text>
          <Text {...smallText} color={brand.secondaryText}>
            {formatStartTime(rental)}
          </Text>
        </Column>
        <Chevron />
      </Pressable>
    </Animated.View>
  );
}

/** "5 Mar 2024, 3:07 PM", in every language. */
function formatStartTime({ start, startTime }: Rental) {
  const date = new Date(start?.time || startTime || '');
  return Number.isNaN(date.getTime()) ? '' : format(date, 'd MMM yyyy, h:mm a');
}

const placeholder = require('@/assets/images/station-placeholder.png') as number;
const pressedSpring = { toValue: 0.97, friction: 5, tension: 300 };
const releasedSpring = { ...pressedSpring, toValue: 1 };

const smallText = {
  numberOfLines: 1,
  adjustsFontSizeToFit: true,
  minimumFontScale: 0.8,
  fontSize: 13,
  lineHeight: 18,
  color: brand.text,
} as const;

const styles = StyleSheet.create({
  row: {
    minHeight: 68,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingRight: 12,
    borderRadius: 12,
    backgroundColor: 'white',
    boxShadow: '0 1px 4px rgba(22, 35, 62, 0.12)',
  },
  picture: {
    width: 68,
    height: 68,
    borderTopLeftRadius: 12,
    borderBottomLeftRadius: 12,
  },
});
