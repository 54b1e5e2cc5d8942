import { useState } from 'react';
import { Linking, Modal, StyleSheet } from 'react-native';

import { Analytics, failureDetails } from '@/services/analytics';
import { settings } from '@/services/settings';
import { storedKeys } from '@/services/storage/storedKeys';
import { storeReview } from '@/services/store-review/storeReview';
import { CloseButton } from '@/shell/components/CloseButton';
import { StarRating } from '@/shell/components/StarRating';
import { Button, Column, Text } from '@/theme';
import { brand } from '@/theme/brand';

import type { Minimums, Rides } from './isTimeToAsk';
import { useReviewQuestion } from './useReviewQuestion';

type AppReviewProps = Partial<Minimums & Rides> & { onReviewCompleted?: () => void };

const MIN_RATING_FOR_STORE = 4;

/** Asks frequent riders to rate the app. Those who like it are then asked to review it in the store. */
export default function AppReview({
  minAppOpens = 5,
  minRentals = 3,
  minDaysSinceLastRequest = 30,
  rentalCount = 0,
  isRiding = false,
  onReviewCompleted,
}: AppReviewProps) {
  const question = useReviewQuestion(
    { rentalCount, isRiding },
    { minAppOpens, minRentals, minDaysSinceLastRequest },
  );
  const [rating, setRating] = useState(0);

  function handleClose() {
    question.close();
    setRating(0);
  }

  async function handleRateApp() {
    const isGoodRating = rating >= MIN_RATING_FOR_STORE;
    if (!isGoodRating) handleClose();
    try {
      if (isGoodRating) await openStore();
      await storedKeys.reviewCompleted.write(true);
      if (onReviewCompleted) onReviewCompleted();
    } catch (error) {
      void Analytics.track('App Review Error', failureDetails(error));
    }
  }

  return (
    <Modal
      visible={question.isShown}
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
