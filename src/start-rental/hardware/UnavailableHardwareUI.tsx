import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { toTitleCase } from '@/services/format';
import { Column, Icon, Text } from '@/theme';
import { brand } from '@/theme/brand';

/** On shorter phones the drawing would push the words out of sight. */
const LEAST_HEIGHT = 700;

/** Somebody else rents this unit. */
export function UnavailableHardwareUI({ productName }: { productName: string }) {
  const { t } = useAppTranslation();
  const hasRoom = useWindowDimensions().height >= LEAST_HEIGHT;
  return (
    <Column alignItems="center" gap={16} paddingHorizontal={32} paddingVertical={hasRoom ? 32 : 8}>
      {hasRoom && (
        <View style={styles.badge}>
          <Icon name="time-outline" color={brand.teal} size={44} />
        </View>
      )}
      <Text look="title" accessibilityRole="header" textAlign="center" numberOfLines={2}>
        {t('hardware.currentlyInUse')}
      </Text>
      <Text color={brand.muted} fontSize={15} lineHeight={22} textAlign="center">
        {[
          // As the rest of the sentence, in every language.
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
    backgroundColor: brand.mint,
  },
});
