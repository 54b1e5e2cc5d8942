import { StyleSheet, View } from 'react-native';

import { Shimmer, ShimmerBlock, ShimmerGroup } from '@/shell/components/Shimmer';

const times = (count: number) => Array.from({ length: count }, (_, index) => index);

export function RentalCardListSkeleton({ count = 1 }: { count?: number }) {
  return (
    <View style={{ gap: 16 }}>
      {times(count).map(index => (
        <RentalCardSkeleton key={index} />
      ))}
    </View>
  );
}

export function RentalHistoryListSkeleton({ count = 3 }: { count?: number }) {
  return (
    <ShimmerGroup style={{ gap: 8 }}>
      {times(count).map(index => (
        <RentalHistoryItemSkeleton key={index} />
      ))}
    </ShimmerGroup>
  );
}

function RentalCardSkeleton() {
  return (
    <View aria-hidden style={styles.card}>
      <View style={styles.banner}>
        <Shimmer width="100%" height="100%" borderRadius={0} />
        <View style={styles.tab}>
          <Shimmer width="65%" height="65%" />
        </View>
      </View>
      <View style={styles.details}>
        <Shimmer width="50%" height={12} />
        <View style={styles.line}>
          <Shimmer width={40} height={16} />
          <Shimmer width={20} height={20} borderRadius={10} />
        </View>
        <Shimmer width="100%" height={30} borderRadius={15} />
      </View>
    </View>
  );
}

function RentalHistoryItemSkeleton() {
  return (
    <View aria-hidden style={styles.row}>
      <ShimmerBlock width={68} height={68} borderRadius={0} />
      <View style={styles.texts}>
        <View style={styles.words}>
          {[90, 5, 70, 40].map(width => (
            <ShimmerBlock key={width} width={width} height={14} />
          ))}
        </View>
        <View style={styles.line}>
          <ShimmerBlock width={120} height={12} />
          <ShimmerBlock width={20} height={20} borderRadius={10} />
        </View>
        <ShimmerBlock width={60} height={12} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    height: 90,
    flexDirection: 'row',
    marginBottom: 16,
    borderRadius: 14,
    overflow: 'hidden',
    backgroundColor: 'white',
    boxShadow: '0 2px 8px rgba(22, 35, 62, 0.08)',
  },
  banner: { width: '45%' },
  tab: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    width: '45%',
    height: '30%',
    minHeight: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopRightRadius: 10,
    backgroundColor: 'white',
  },
  details: { flex: 1, justifyContent: 'space-between', padding: 8 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  row: {
    height: 68,
    flexDirection: 'row',
    gap: 12,
    marginBottom: 8,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: 'white',
  },
  texts: { flex: 1, justifyContent: 'center', gap: 3 },
  words: { flexDirection: 'row', gap: 5, overflow: 'hidden' },
});
