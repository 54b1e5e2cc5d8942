import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Shimmer } from '@/shell/components/Shimmer';
import { Row } from '@/theme';
import { brand } from '@/theme/brand';

import { PriceStrokes } from './PriceStrokes';
import { hasDivider, strokesForRow } from './strokes';

/** By the number of rates; more than two fill the row. */
const maxWidths: Record<number, `${number}%` | undefined> = { 1: '60%', 2: '40%' };

export function PricingComponentSkeleton({ numRates = 4 }: { numRates?: number }) {
  const { width } = useWindowDimensions();
  const maxWidth = maxWidths[numRates];

  return (
    <View style={styles.area}>
      <PriceStrokes drawings={strokesForRow(width, 1)} color={brand.line} />
      <Row style={[styles.badge, { right: 0.19 * width }]}>
        <Shimmer width={16} height={16} borderRadius={8} />
        <Shimmer width={60} height={8} />
      </Row>
      <Row marginTop={30} justifyContent="space-evenly">
        {Array.from({ length: numRates }, (_, index) => (
          <View
            key={index}
            style={[styles.price, { maxWidth }, hasDivider(index, numRates) && styles.divider]}
          >
            <Shimmer width="80%" height={10} />
            <Shimmer width="85%" height={20} />
          </View>
        ))}
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { width: '100%', height: 120, marginBottom: '-10%' },
  badge: { position: 'absolute', top: 0, gap: 4, alignItems: 'center' },
  price: { flex: 1, gap: 8, alignItems: 'center', paddingVertical: 6 },
  divider: { borderRightWidth: 1, borderRightColor: brand.line },
});
