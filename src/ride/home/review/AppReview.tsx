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

import { isTimeToAsk, type Least } from './isTimeToAsk';

type AppReviewProps = Partial<Least> & {
  /** How many rentals the rider has ended. */
  rentalCount?: number;
  /** A rental runs. */
  isRiding?: boolean;
  onReviewCompleted?: () => void;
};

const LEAST_GOOD_RATING = 4;

/** Counts the openings of the app, and asks those who ride often what they think of it. */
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

  // By the time it is due, the rider may have gone on to the scanner. Once shown, only its rider closes
  // it: an iPhone may keep for good a dialog that is to go while it still fades in.
  if (question === 'due' && isFocused && !isRiding) setQuestion('shown');

  const least = { minAppOpens, minRentals, minDaysSinceLastRequest };
  const check = useEffectEvent(() =>
    checkAndShowReviewPrompt({ rentalCount, isRiding }, least, () => setQuestion('due')),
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
    if (rating < LEAST_GOOD_RATING) handleClose();
    try {
      if (rating >= LEAST_GOOD_RATING) await openStore();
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

async function checkAndShowReviewPrompt(rides: Rides, least: Least, show: () => void) {
  if (await storedKeys.reviewCompleted.read()) return;
  const appOpens = await countOpening();
  const lastRequest = await storedKeys.lastReviewRequest.read();
  const now = Date.now();
  if (!isTimeToAsk({ ...rides, appOpens, lastRequest, now }, least)) return;
  show();
  await storedKeys.lastReviewRequest.write(now);
}

/** Uncounted, an opening is none: the prompt can wait. */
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
    backgroundColor: brand.veil,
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
