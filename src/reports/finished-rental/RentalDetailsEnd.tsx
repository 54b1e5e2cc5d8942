import { useMutation, useQuery } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { TopHardwareDetailsMap } from '@/maps/route-map';
import { BottomRateRental, ReceiptCard, useEndedRental } from '@/rental/receipt';
import { Analytics } from '@/services/analytics';
import { useProcedures } from '@/services/procedures';
import type { Rental } from '@/services/records';
import { UniversalBackButton, useShownBackButton } from '@/shell/back-button';
import { Notice } from '@/shell/components/Notice';
import { showToast } from '@/shell/toast';

import { isRatingOpen } from './isRatingOpen';
import { RentalDetailsEndSkeleton } from './RentalDetailsEndSkeleton';

/** The details of a finished rental: its route, its receipt and its rating. */
export function RentalDetailsEnd({ id }: { id: string }) {
  const procedures = useProcedures();
  const { rental, isPending, refetch } = useEndedRental(id);
  const { data: routes } = useQuery(procedures.rentalRoute.queryOptions({ rental_id: id }));
  useShownBackButton();

  if (isPending) return <RentalDetailsEndSkeleton />;

  if (!rental) {
    return (
      <>
        <Notice onRetry={() => void refetch()} />
        <UniversalBackButton />
      </>
    );
  }

  const { start, hardware } = rental;
  return (
    <>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        <TopHardwareDetailsMap
          rentalLatitude={start?.latitude ?? 0}
          rentalLongitude={start?.longitude ?? 0}
          latitude={start?.station?.latitude ?? 0}
          longitude={start?.station?.longitude ?? 0}
          hardwareNumber={hardware?.number ?? 0}
          productName={hardware?.hardware_product_name ?? ''}
          routeData={routes}
        />
        <View style={styles.receipt}>
          <ReceiptCard rental={rental} look="details" />
        </View>
      </ScrollView>
      <RatingBar rental={rental} />
      <UniversalBackButton />
    </>
  );
}

/** Shows the rating of the ride. For some days after the ride, riders can change it. */
function RatingBar({ rental: { id, rating, end } }: { rental: Rental }) {
  const { tc } = useAppTranslation();
  const [tappedStars, setTappedStars] = useState<number>();
  // A ref, not state: the second tap of a double tap comes before the next render.
  const sentStars = useRef<number>(undefined);
  const [hasRatingClosed, setRatingClosed] = useState(false);
  const storedStars = rating ?? 0;

  const rateRental = useMutation(
    useProcedures().rentalRating.mutationOptions({
      onSuccess(_answer, { body }) {
        void Analytics.trackRentalRating(id, body.rating);
        showToast({ type: 'success', title: tc('rental.rating.success') });
      },
      onError: () => showToast({ type: 'error', title: tc('rental.rating.error') }),
    }),
  );

  function rate(stars: number) {
    if (stars === (sentStars.current ?? storedStars)) return;
    // The last day for a rating may have ended while the screen was open.
    if (!isRatingOpen(end?.time)) return setRatingClosed(true);
    sentStars.current = stars;
    setTappedStars(stars);
    rateRental.mutate(
      { body: { rental_id: id, rating: stars } },
      // Lets the rider tap the same star again.
      { onError: () => (sentStars.current = 0) },
    );
  }

  return (
    <BottomRateRental
      headerText={tc('rental.rating.rate')}
      rating={tappedStars ?? storedStars}
      onRatingChange={rate}
      disableStartButton={hasRatingClosed || !isRatingOpen(end?.time)}
    />
  );
}

const styles = StyleSheet.create({ receipt: { alignItems: 'center', padding: 20 } });
