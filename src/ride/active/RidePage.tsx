import { useState, type ComponentProps, type ReactNode } from 'react';
import { Keyboard, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { GuestPassPromoScreen } from '@/offer';
import { backButtonEnd, useDisableGestures } from '@/shell/back-button';
import { AboveKeyboard } from '@/shell/components/AboveKeyboard';

import { Agreements, SIDES } from './Agreements';
import { RentalTimer } from './RentalTimer';
import { RideMap } from './RideMap';

type RidePageProps = Omit<ComponentProps<typeof Agreements>, 'onLearnMore'> & {
  /** Above the agreements, where the lock opens from a card. */
  unlockCards?: ReactNode;
  /** Another page stands in the place of this one. */
  isCovered?: boolean;
  /** What follows the agreements. */
  children: ReactNode;
};

/** The map, the clock and the cards of every ride. The network's promotion takes their place. */
export function RidePage({
  unlockCards,
  isCovered = false,
  children,
  ...agreements
}: RidePageProps) {
  const { start, startTime } = agreements.rental;
  const { height } = useWindowDimensions();
  // Without a start the clock counts from here.
  const [openedAt] = useState(() => new Date());
  const [isPromotionShown, setPromotionShown] = useState(false);
  const isHidden = isCovered || isPromotionShown;
  useDisableGestures(isHidden);

  function showPromotion() {
    Keyboard.dismiss();
    setPromotionShown(true);
  }

  return (
    <>
      {isPromotionShown && (
        <View style={[styles.promotion, { paddingTop: backButtonEnd(height) }]}>
          <GuestPassPromoScreen onBack={() => setPromotionShown(false)} />
        </View>
      )}
      {/* Hidden, not removed: it keeps the voucher, and waits for the lock. */}
      <View style={isHidden ? styles.hidden : styles.shown}>
        <RideMap rental={agreements.rental} />
        <AboveKeyboard>
          <ScrollView
            bounces={false}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            automaticallyAdjustKeyboardInsets
            contentContainerStyle={styles.content}
          >
            <RentalTimer startTime={start?.time || startTime || openedAt} style={styles.timer} />
            {unlockCards}
            <Agreements {...agreements} onLearnMore={showPromotion} />
            {children}
          </ScrollView>
        </AboveKeyboard>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  promotion: { flex: 1, backgroundColor: 'white' },
  shown: { flex: 1 },
  hidden: { display: 'none' },
  content: { paddingVertical: 20, paddingHorizontal: SIDES },
  timer: { marginBottom: 16 },
});
