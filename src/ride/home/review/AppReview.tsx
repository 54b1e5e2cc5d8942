import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { Linking, Modal, StyleSheet } from 'react-native';

import { Analytics, failureDetails } from '@/services/analytics';
import { settings } from '@/services/settings';
import { storedKeys } from '@/services/storage/storedKeys';
import { storeReview } from '@/services/store-review/storeReview';
import { CloseButton } from '@/shell/components/CloseButton';
import { StarRating } from '@/shell/components/StarRating';
import { Button, Column, Text } from '@/theme';
import { brand } from '@/theme/brand';

import { isTimeToAsk, type Minimums } from './isTimeToAsk';

type AppReviewProps = Partial<Minimums> & {
  /** How many rentals the rider has ended. */
  rentalCount?: number;
  isRiding?: boolean;
  onReviewCompleted?: () => void;
};

const MIN_RATING_FOR_STORE = 4;

/** Asks frequent riders to rate the app. For that, it also counts how often the app was opened. */
export default function AppReview({
  minAppOpens = 5,
  minRentals = 3,
  minDaysSinceLastRequest = 30,
  rentalCount = 0,
  isRiding = false,
  onReviewCompleted,
}: AppReviewProps) {
  const [question, setQuestion] = useState<'none' | 'due' | 'shown'>('none');
  const [rating, setRating] = useState(0);
  const isFocused = useIsFocused();

  // Waits until the home is in front. Once shown, only the rider closes the dialog: if it were hidden while
  // it still fades in, an iPhone might keep it forever.
  if (question === 'due' && isFocused && !isRiding) setQuestion('shown');

  const minimums = { minAppOpens, minRentals, minDaysSinceLastRequest };
  const check = useEffectEvent(() =>
    checkAndShowReviewPrompt({ rentalCount, isRiding }, minimums, () => setQuestion('due')),
  );

  useEffect(() => {
    check().catch((error: unknown) => {
      void Analytics.track('App Review Check Error', failureDetails(error));
    });
  }, []);

  function handleClose() {
    setQuestion('none');
    setRating(0);
  }

  async function handleRateApp() {
    const isGoodRating = rating >= MIN_RATING_FOR_STORE;
    if (!isGoodRating) handleClose();
    try {
      if (isGoodRating) await openStore();
      await storedKeys.reviewCompleted.write(true);
      onReviewCompleted?.();
    } catch (error) {
      void Analytics.track('App Review Error', failureDetails(error));
    }
  }

  return (
    <Modal
      visible={question === 'shown'}
      transparent
      statusBarTranslucent
      animationType="fade"
      onRequestClose={handleClose}
    >
      <Column style={styles.overlay}>
        <Column style={styles.card}>
          <CloseButton onPress={handleClose} style={styles.close} />
          <Text look="cardTitle" color="$color" accessibilityRole="header" textAlign="center">
            Enjoying the app?
          </Text>
          <Text fontSize={15} textAlign="center">
            How would you rate your experience with our app?
          </Text>
          <StarRating rating={rating} size={36} onRatingChange={setRating} />
          {rating > 0 && <Button onPress={handleRateApp}>Submit</Button>}
        </Column>
      </Column>
    </Modal>
  );
}

type Rides = { rentalCount: number; isRiding: boolean };

async function checkAndShowReviewPrompt(rides: Rides, minimums: Minimums, show: () => void) {
  if (await storedKeys.reviewCompleted.read()) return;
  const appOpens = await countOpening();
  const lastRequest = await storedKeys.lastReviewRequest.read();
  const now = Date.now();
  if (!isTimeToAsk({ ...rides, appOpens, lastRequest, now }, minimums)) return;
  show();
  await storedKeys.lastReviewRequest.write(now);
}

/** Returns how often the app was opened, or 0 if that cannot be stored: then the rider is not asked. */
async function countOpening() {
  try {
    return await storedKeys.appOpenedCount.increment();
  } catch (error) {
    const key = 'app_opened_count';
    void Analytics.track('App Review Increment Error', { key, ...failureDetails(error) });
    return 0;
  }
}

async function openStore() {
  if (await storeReview.canAsk()) await storeReview.ask();
  else if (await Linking.canOpenURL(settings.REVIEW_STORE_URL)) {
    await Linking.openURL(settings.REVIEW_STORE_URL);
  }
}

const styles = StyleSheet.create({
  overlay: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 20,
    backgroundColor: brand.backdrop,
  },
  card: {
    width: '100%',
    maxWidth: 450,
    gap: 16,
    padding: 24,
    paddingTop: 48,
    borderRadius: 16,
    backgroundColor: 'white',
  },
  close: { position: 'absolute', top: 4, right: 4 },
});
