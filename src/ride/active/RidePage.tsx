import { useState, type ComponentProps, type ReactNode } from 'react';
import { Keyboard, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { GuestPassPromoScreen } from '@/offer';
import { backButtonEnd, useDisableGestures } from '@/shell/back-button';
import { AboveKeyboard } from '@/shell/components/AboveKeyboard';

import { startTimeOf } from '../nextScreenForEnd';
import { Agreements, SIDE_PADDING } from './Agreements';
import { RentalTimer } from './RentalTimer';
import { RideMap } from './RideMap';

type RidePageProps = Omit<ComponentProps<typeof Agreements>, 'onLearnMore'> & {
  /** The cards that open the unit's lock. They stand above the agreements. */
  unlockCards?: ReactNode;
  /** Hides this page while the caller shows another one in its place. */
  isCovered?: boolean;
  /** Shown below the agreements. */
  children: ReactNode;
};

/** The content that all rides share: map, timer and agreements. */
export function RidePage({
  rental,
  unlockCards,
  isCovered = false,
  children,
  ...agreementsProps
}: RidePageProps) {
  const { height } = useWindowDimensions();
  // A rental without a start time counts from the opening of this page.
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
      {/* Hidden instead of unmounted, to keep a typed voucher and to hear from a lock that still opens. */}
      <View style={isHidden ? styles.hidden : styles.shown}>
        <RideMap rental={rental} />
        <AboveKeyboard>
          <ScrollView
            bounces={false}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            automaticallyAdjustKeyboardInsets
            contentContainerStyle={styles.content}
          >
            <RentalTimer startTime={startTimeOf(rental) || openedAt} style={styles.timer} />
            {unlockCards}
            <Agreements rental={rental} {...agreementsProps} onLearnMore={showPromotion} />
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
  content: { paddingVertical: 20, paddingHorizontal: SIDE_PADDING },
  timer: { marginBottom: 16 },
});
