import { Pressable, StyleSheet } from 'react-native';

import { toTitleCase } from '@/services/format';
import { LocationPinIcon } from '@/shell/components/tabIcons';
import { Column, Icon, Row, Text } from '@/theme';
import { brand } from '@/theme/brand';

import { KayakIcon } from './KayakIcon';

type HardwareHeaderProps = {
  number: number | string;
  /** The product's name. */
  type: string;
  location?: string | null;
  onLocationPress?: () => void;
};

/** The name and number of a unit, and its location as a link to the map. */
export function HardwareHeader({ number, type, location, onLocationPress }: HardwareHeaderProps) {
  const name = toTitleCase(type) ?? '';
  return (
    <Column>
      <Row alignItems="center" gap={10}>
        <HardwareIcon type={type} />
        <Text
          look="heading"
          flex={1}
          accessibilityRole="header"
          accessibilityLabel={`${name} number ${number}`}
          numberOfLines={2}
          adjustsFontSizeToFit
          minimumFontScale={0.8}
        >
          {`${name}: ${number}`}
        </Text>
      </Row>
      {!!location && onLocationPress && (
        <Pressable
          accessibilityRole="link"
          accessibilityLabel={`View location: ${location}`}
          accessibilityHint="Opens the location on the map"
          onPress={onLocationPress}
          style={({ pressed }) => [styles.location, pressed && { opacity: 0.7 }]}
        >
          <LocationPinIcon size={14} />
          <Text look="note" flexShrink={1} textDecorationLine="underline" numberOfLines={2}>
            {location}
          </Text>
        </Pressable>
      )}
    </Column>
  );
}

function HardwareIcon({ type }: { type: string }) {
  const kind = getHardwareIconType(type);
  if (kind === 'kayak') return <KayakIcon color={brand.text} />;
  return <Icon name={kind === 'boat' ? 'boat-outline' : 'bicycle-outline'} color={brand.text} />;
}

/** Checks "pedal" before "boat", because a pedal boat gets the bike icon. */
export function getHardwareIconType(type: string) {
  const lowerCaseName = type.toLowerCase();
  const has = (...words: string[]) => words.some(word => lowerCaseName.includes(word));
  if (has('scooter', 'bike', 'bicycle', 'pedal')) return 'bike';
  if (has('kayak', 'canoe')) return 'kayak';
  return has('boat', 'paddle') ? 'boat' : 'other';
}

const styles = StyleSheet.create({
  location: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minWidth: 44,
    minHeight: 44,
  },
});
