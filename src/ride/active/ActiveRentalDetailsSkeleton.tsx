import { ScrollView, StyleSheet, View } from 'react-native';

import { PricingComponentSkeleton } from '@/offer';
import { Shimmer } from '@/shell/components/Shimmer';
import { GuardNextContent } from '@/shell/DoubleTapGuard';
import { brand } from '@/theme/brand';

import { SIDE_PADDING } from './Agreements';

export function ActiveRentalDetailsSkeleton() {
  return (
    <View aria-hidden style={styles.screen}>
      <GuardNextContent />
      <ScrollView showsVerticalScrollIndicator={false}>
        <Shimmer width="100%" height={200} borderRadius={0} />
        <View style={styles.badge}>
          <Shimmer width={36} height={36} borderRadius={18} />
          <View style={styles.lines}>
            <Shimmer width={80} height={12} />
            <Shimmer width={50} height={16} />
          </View>
        </View>
        <View style={styles.content}>
          <Shimmer width={130} height={24} />
          <CardSkeleton />
          <Shimmer width={170} height={18} />
          <View style={styles.prices}>
            <PricingComponentSkeleton numRates={4} />
          </View>
          <CardSkeleton hasPicture />
          <CardSkeleton hasPicture />
          <CardSkeleton hasPicture />
          <Shimmer width="100%" height={2} />
          <View style={styles.footer}>
            <Shimmer width="45%" height={14} />
            <Shimmer width="45%" height={14} />
          </View>
        </View>
      </ScrollView>
      <View style={styles.band}>
        <Shimmer width={140} height={18} />
        <Shimmer width="100%" height={50} borderRadius={25} />
      </View>
    </View>
  );
}

const CardSkeleton = ({ hasPicture = false }) => (
  <View style={styles.card}>
    {hasPicture && <Shimmer width={32} height={32} borderRadius={16} />}
    <View style={styles.lines}>
      <Shimmer width="80%" height={14} />
      <Shimmer width="60%" height={12} />
    </View>
    <Shimmer width={24} height={24} borderRadius={12} />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  badge: {
    position: 'absolute',
    top: 140,
    left: 0,
    width: '55%',
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    borderTopRightRadius: 30,
    backgroundColor: 'white',
  },
  lines: { flex: 1, gap: 6 },
  content: { gap: 16, paddingVertical: 20, paddingHorizontal: SIDE_PADDING },
  prices: { marginHorizontal: -SIDE_PADDING },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: brand.line,
    borderRadius: 12,
  },
  footer: { flexDirection: 'row', justifyContent: 'space-between' },
  band: { alignItems: 'center', gap: 14, padding: 20, borderTopWidth: 1, borderColor: brand.line },
});
