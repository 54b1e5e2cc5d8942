import { ScrollView, StyleSheet, View } from 'react-native';

import { Shimmer } from '@/shell/components/Shimmer';
import { GuardNextContent } from '@/shell/DoubleTapGuard';
import { brand } from '@/theme/brand';

export function RentalDetailsEndSkeleton() {
  return (
    <>
      <GuardNextContent />
      <ScrollView aria-hidden>
        <TopMapSkeleton />
        <ReceiptCardSkeleton />
      </ScrollView>
      <BottomRatingSkeleton />
    </>
  );
}

function TopMapSkeleton() {
  return (
    <View style={styles.map}>
      <Shimmer width="100%" height="100%" borderRadius={0} />
      <Shimmer width={20} height={20} borderRadius={10} style={[styles.pin, { left: '30%' }]} />
      <Shimmer width={20} height={20} borderRadius={10} style={[styles.pin, { left: '60%' }]} />
      <View style={styles.logo}>
        <Shimmer width="100%" height="100%" borderRadius={0} />
      </View>
    </View>
  );
}

function ReceiptCardSkeleton() {
  return (
    <View style={styles.card}>
      <View style={styles.iconRing}>
        <Shimmer width={36} height={36} borderRadius={18} />
      </View>
      <Shimmer width={180} height={24} style={{ alignSelf: 'center' }} />
      {['activity', 'duration', 'subtotal', 'tax'].map(line => (
        <View key={line} style={styles.line}>
          <Shimmer width={100} height={14} />
          <Shimmer width={80} height={14} />
        </View>
      ))}
      <View style={styles.divider} />
      <View style={styles.line}>
        <Shimmer width={120} height={16} />
        <Shimmer width={90} height={18} />
      </View>
    </View>
  );
}

function BottomRatingSkeleton() {
  return (
    <View aria-hidden style={styles.rating}>
      <Shimmer width={140} height={16} />
      <View style={styles.stars}>
        {[1, 2, 3, 4, 5].map(star => (
          <Shimmer key={star} width={30} height={30} borderRadius={15} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  map: { height: 200, backgroundColor: brand.paleGray },
  pin: { position: 'absolute', top: '40%' },
  logo: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    width: '50%',
    height: '25%',
    minHeight: 12,
    borderTopRightRadius: 50,
    overflow: 'hidden',
    backgroundColor: 'white',
  },
  card: {
    alignSelf: 'center',
    width: '90%',
    maxWidth: 340,
    gap: 14,
    marginVertical: 20,
    padding: 20,
    borderWidth: 1.5,
    borderColor: brand.receiptFrame,
    borderRadius: 16,
    backgroundColor: 'white',
  },
  iconRing: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 60,
    height: 60,
    borderWidth: 2,
    borderColor: brand.line,
    borderRadius: 30,
  },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  divider: { height: 1, backgroundColor: brand.line },
  rating: {
    alignItems: 'center',
    gap: 16,
    padding: 20,
    borderTopWidth: 1,
    borderTopColor: brand.line,
    backgroundColor: 'white',
  },
  stars: { flexDirection: 'row', gap: 16 },
});
