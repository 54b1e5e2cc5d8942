import { StyleSheet, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import type { Rental } from '@/services/records';
import { Icon } from '@/theme';
import { brand } from '@/theme/brand';

import { CustomText } from './CustomText';
import { receiptLines } from './receiptLines';

const looks = {
  receipt: {
    maxWidth: 340,
    hasNotch: true,
    sizes: { title: 24, line: 14, totalLabel: 16, total: 18 },
  },
  /** For the details of an earlier rental. The named text sizes adapt to the screen. */
  details: {
    maxWidth: 380,
    hasNotch: false,
    sizes: { title: 'h3', line: 'regular', totalLabel: 'medium', total: 'large' },
  },
} as const;

type ReceiptCardProps = { rental: Rental | undefined; look?: keyof typeof looks };

export function ReceiptCard({ rental, look = 'receipt' }: ReceiptCardProps) {
  const { maxWidth, hasNotch, sizes } = looks[look];
  const { tc } = useAppTranslation();
  const { lines, total, note } = receiptLines(rental);

  return (
    <View style={[styles.card, { maxWidth }]}>
      {hasNotch && (
        <View style={styles.edge}>
          <View style={styles.notch} />
        </View>
      )}
      <View style={styles.iconRing}>
        <Icon name="checkmark-circle" size={36} color={brand.lime} />
      </View>
      <CustomText
        accessibilityRole="header"
        weight="bold"
        size={sizes.title}
        numberOfLines={2}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
        style={styles.title}
      >
        {tc('rental.receipt.thankYou')}
      </CustomText>
      {lines.map(({ label, value }) => (
        <View key={label} style={styles.line}>
          <CustomText weight="semibold" size={sizes.line} style={styles.label}>
            {label}
          </CustomText>
          <CustomText weight="medium" size={sizes.line} style={styles.value}>
            {value}
          </CustomText>
        </View>
      ))}
      <View style={styles.divider} />
      <View style={styles.line}>
        <CustomText weight="semibold" size={sizes.totalLabel} style={styles.label}>
          {tc('rental.receipt.totalAmount')}
        </CustomText>
        <CustomText weight="bold" size={sizes.total} style={styles.value}>
          {total}
          <CustomText weight="medium" size={sizes.line}>
            {note}
          </CustomText>
        </CustomText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    gap: 10,
    paddingVertical: 20,
    paddingHorizontal: 20,
    borderWidth: 1.5,
    borderColor: brand.receiptFrame,
    borderRadius: 16,
    backgroundColor: 'white',
  },
  // Covers the card's border where the notch is.
  edge: {
    position: 'absolute',
    left: -2,
    top: 84,
    width: 12,
    height: 20,
    overflow: 'hidden',
    backgroundColor: 'white',
  },
  notch: {
    width: 20,
    height: 20,
    marginLeft: -10,
    borderWidth: 1.5,
    borderColor: brand.receiptFrame,
    borderRadius: 10,
  },
  iconRing: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 56,
    height: 56,
    borderWidth: 2,
    borderColor: brand.lime,
    borderRadius: 28,
  },
  title: { marginBottom: 4, textAlign: 'center', color: brand.text },
  // A value that does not fit beside its label moves below it as a whole.
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 12 },
  label: { flexShrink: 1, color: brand.descriptionText },
  value: { flexGrow: 1, flexShrink: 1, textAlign: 'right', color: brand.text },
  divider: { height: 1, marginVertical: 2, backgroundColor: brand.line },
});
