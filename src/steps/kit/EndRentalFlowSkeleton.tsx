import { ScrollView, StyleSheet, View } from 'react-native';

import { Shimmer } from '@/shell/components/Shimmer';
import { GuardNextContent } from '@/shell/DoubleTapGuard';
import { brand } from '@/theme/brand';

const MIN_STEPS = 4;

export function EndRentalFlowSkeleton({ numSteps = MIN_STEPS }: { numSteps?: number }) {
  const furtherSteps = Array.from({ length: Math.max(0, numSteps - MIN_STEPS) }, (_, step) => step);

  return (
    <View accessibilityLabel="Loading" aria-busy style={styles.screen}>
      <GuardNextContent />
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.scrolled}
      >
        <View>
          <Shimmer width="100%" height={200} />
          <View style={styles.badge}>
            <Shimmer width={50} height={50} borderRadius={25} />
            <View style={styles.badgeTexts}>
              <Shimmer width={120} height={18} />
              <Shimmer width={80} height={14} />
            </View>
          </View>
        </View>
        <View style={styles.cards}>
          <StepCard />
          <StepCard>
            <Squares />
          </StepCard>
          <View style={styles.card}>
            <View style={styles.header}>
              <Shimmer width={120} height={18} />
              <Shimmer width={24} height={24} borderRadius={12} />
            </View>
            <View style={[styles.body, { gap: 12 }]}>
              <Shimmer width="100%" height={50} />
              <Shimmer width="100%" height={44} />
            </View>
          </View>
          <StepCard iconSize={40} />
          {furtherSteps.map(step => (
            <StepCard key={step}>{step % 2 === 0 && <Squares />}</StepCard>
          ))}
        </View>
      </ScrollView>
      <View style={styles.action}>
        <Shimmer width={150} height={20} />
        <Shimmer width="100%" height={50} borderRadius={25} />
      </View>
    </View>
  );
}

function StepCard({ iconSize = 24, children }: { iconSize?: number; children?: React.ReactNode }) {
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <View style={{ gap: 4 }}>
          <Shimmer width={150} height={18} />
          <Shimmer width={120} height={14} />
        </View>
        <Shimmer width={iconSize} height={iconSize} borderRadius={iconSize / 2} />
      </View>
      {Boolean(children) && <View style={styles.body}>{children}</View>}
    </View>
  );
}

function Squares() {
  return (
    <View style={styles.squares}>
      {[0, 1, 2].map(place => (
        <Shimmer key={place} width={60} height={60} borderRadius={8} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  scrolled: { paddingBottom: 80 },
  badge: {
    position: 'absolute',
    left: 16,
    bottom: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
  },
  badgeTexts: { gap: 6 },
  cards: { paddingTop: 16, paddingHorizontal: 16, paddingBottom: 24 },
  card: {
    marginBottom: 16,
    borderWidth: 1,
    borderColor: brand.line,
    borderRadius: 12,
    backgroundColor: 'white',
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
  },
  body: { padding: 16, borderTopWidth: 1, borderColor: brand.line },
  squares: { flexDirection: 'row', justifyContent: 'space-around' },
  action: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderTopWidth: 1,
    borderColor: brand.line,
    backgroundColor: 'white',
  },
});
