import { StyleSheet, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { toTitleCase } from '@/services/format';
import { Column, Icon, Text } from '@/theme';
import { brand } from '@/theme/brand';

/** Somebody else rents this unit. */
export function UnavailableHardwareUI({ productName }: { productName: string }) {
  const { t } = useAppTranslation();
  return (
    <Column alignItems="center" gap={16} padding={32}>
      <View style={styles.badge}>
        <Icon name="time-outline" color={brand.teal} size={44} />
      </View>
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
