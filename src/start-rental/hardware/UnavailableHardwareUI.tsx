import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { toTitleCase } from '@/services/format';
import { Column, Icon, Text } from '@/theme';
import { brand } from '@/theme/brand';

/** On shorter phones the icon would push the text out of sight. */
const MIN_HEIGHT_FOR_ICON = 700;

/** Says that somebody else rents this unit. */
export function UnavailableHardwareUI({ productName }: { productName: string }) {
  const { t } = useAppTranslation();
  const hasRoomForIcon = useWindowDimensions().height >= MIN_HEIGHT_FOR_ICON;
  return (
    <Column
      alignItems="center"
      gap={16}
      paddingHorizontal={32}
      paddingVertical={hasRoomForIcon ? 32 : 8}
    >
      {hasRoomForIcon && (
        <View style={styles.badge}>
          <Icon name="time-outline" color={brand.teal} size={44} />
        </View>
      )}
      <Text look="title" accessibilityRole="header" textAlign="center" numberOfLines={2}>
        {t('hardware.currentlyInUse')}
      </Text>
      <Text color={brand.secondaryText} fontSize={15} lineHeight={22} textAlign="center">
        {[
          // "This" is not translated, because the rest of the sentence is English in all languages.
          'This',
          toTitleCase(productName),
          t(
            'is currently being used by another customer. Please check back later or try another device.',
          ),
        ].join(' ')}
      </Text>
    </Column>
  );
}

const styles = StyleSheet.create({
  badge: {
    width: 88,
    height: 88,
    borderRadius: 44,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: brand.paleTeal,
  },
});
