import { StyleSheet, View } from 'react-native';

import { PricingComponentSkeleton } from '@/offer';
import { Shimmer } from '@/shell/components/Shimmer';
import { GuardNextContent } from '@/shell/DoubleTapGuard';
import { Column, Row } from '@/theme';
import { brand } from '@/theme/brand';

export function StartRentalDetailsSkeleton() {
  return (
    <View accessibilityRole="progressbar" accessibilityLabel="Loading" style={styles.screen}>
      <GuardNextContent />
      <View style={styles.hero}>
        <Shimmer width="100%" height="100%" borderRadius={0} />
        <View style={styles.titleTab}>
          <Shimmer width="65%" height="65%" />
        </View>
      </View>

      <Column flex={1} gap={16} overflow="hidden">
        <PricingComponentSkeleton />
        <View style={styles.card}>
          <Shimmer width="60%" height={20} />
          <Shimmer width="100%" height={40} borderRadius={10} />
        </View>
        {[1, 2, 3].map(step => (
          <Row key={step} alignItems="center" style={styles.card}>
            <Column flex={1} gap={8}>
              <Shimmer width="80%" height={16} />
              <Shimmer width="60%" height={12} />
            </Column>
            <Shimmer width={24} height={24} borderRadius={12} />
          </Row>
        ))}
      </Column>

      <View style={styles.band}>
        <Shimmer width={120} height={20} />
        <Shimmer width="100%" height={50} borderRadius={15} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  hero: { height: 200, marginBottom: 16 },
  titleTab: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    width: '45%',
    height: '30%',
    alignItems: 'center',
    justifyContent: 'center',
    borderTopRightRadius: 20,
    backgroundColor: 'white',
  },
  card: {
    gap: 12,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: 'white',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.1)',
  },
  band: {
    gap: 12,
    alignItems: 'center',
    padding: 16,
    borderTopWidth: 1,
    borderColor: brand.line,
    backgroundColor: 'white',
  },
});
