import { StyleSheet, View } from 'react-native';

import { ShimmerBlock, ShimmerGroup } from '@/shell/components/Shimmer';

const indexes = (count: number) => Array.from({ length: count }, (_, index) => index);

export function RentalCardListSkeleton({ count = 1 }: { count?: number }) {
  return (
    <View style={{ gap: 16 }}>
      {indexes(count).map(index => (
        <RentalCardSkeleton key={index} />
      ))}
    </View>
  );
}

export function RentalHistoryListSkeleton({ count = 3 }: { count?: number }) {
  return (
    <ShimmerGroup style={{ gap: 8 }}>
      {indexes(count).map(index => (
        <RentalHistoryItemSkeleton key={index} />
      ))}
    </ShimmerGroup>
  );
}

// Keep the number of views low: the home renders these first.
function RentalCardSkeleton() {
  return (
    <View aria-hidden style={styles.card}>
      <ShimmerGroup style={styles.inside}>
        <ShimmerBlock width="45%" height="100%" borderRadius={0} />
        <View style={styles.details}>
          <ShimmerBlock width="50%" height={12} />
          <ShimmerBlock width={40} height={16} />
          <ShimmerBlock width="100%" height={30} borderRadius={15} />
        </View>
      </ShimmerGroup>
    </View>
  );
}

function RentalHistoryItemSkeleton() {
  return (
    <View aria-hidden style={styles.row}>
      <ShimmerBlock width={68} height={68} borderRadius={0} />
      <View style={styles.texts}>
        <ShimmerBlock width="70%" height={14} />
        <ShimmerBlock width={120} height={12} />
        <ShimmerBlock width={60} height={12} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    height: 90,
    marginBottom: 16,
    borderRadius: 14,
    overflow: 'hidden',
    backgroundColor: 'white',
    boxShadow: '0 2px 8px rgba(22, 35, 62, 0.08)',
  },
  inside: { flex: 1, flexDirection: 'row' },
  details: { flex: 1, justifyContent: 'space-between', padding: 8 },
  row: {
    height: 68,
    flexDirection: 'row',
    gap: 12,
    marginBottom: 8,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: 'white',
  },
  texts: { flex: 1, justifyContent: 'center', gap: 6 },
});
