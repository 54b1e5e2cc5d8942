import { useMutation, useQuery } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { TopHardwareDetailsMap } from '@/maps/route-map';
import { BottomRateRental, ReceiptCard, useEndedRental } from '@/rental/receipt';
import { Analytics } from '@/services/analytics';
import { useProcedures } from '@/services/procedures';
import { UniversalBackButton, useShownBackButton } from '@/shell/back-button';
import { Notice } from '@/shell/components/Notice';
import { showToast } from '@/shell/toast';

import { isRatingOpen } from './isRatingOpen';
import { RentalDetailsEndSkeleton } from './RentalDetailsEndSkeleton';

/** A past ride: where it went and what it cost. For some days it can be rated. */
export function RentalDetailsEnd({ id }: { id: string }) {
  const { tc } = useAppTranslation();
  const procedures = useProcedures();
  const { data: rental, isPending, refetch } = useEndedRental(id);
  const { data: routes } = useQuery(procedures.rentalRoute.queryOptions({ rental_id: id }));
  const [tapped, setTapped] = useState<number>();
  // A second tap may come before the screen is drawn anew.
  const sent = useRef<number>(undefined);
  const [hasClosed, setHasClosed] = useState(false);
  useShownBackButton();

  const rateRental = useMutation(
    procedures.rentalRating.mutationOptions({
      onSuccess(_answer, { body }) {
        void Analytics.trackRentalRating(id, body.rating);
        showToast({ type: 'success', title: tc('rental.rating.success') });
      },
      onError: () => showToast({ type: 'error', title: tc('rental.rating.error') }),
    }),
  );

  if (isPending) return <RentalDetailsEndSkeleton />;

  if (!rental) {
    return (
      <>
        <Notice onRetry={() => void refetch()} />
        <UniversalBackButton />
      </>
    );
  }
  const { start, end, hardware } = rental;
  const stored = rental.rating ?? 0;

  function rate(stars: number) {
    if (stars === (sent.current ?? stored)) return;
    // The days in which it can be rated may have ended while the screen was open.
    if (!isRatingOpen(end?.time)) return setHasClosed(true);
    sent.current = stars;
    setTapped(stars);
    rateRental.mutate(
      { body: { rental_id: id, rating: stars } },
      // The same star can be sent again then.
      { onError: () => (sent.current = 0) },
    );
  }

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
      <BottomRateRental
        headerText={tc('rental.rating.rate')}
        rating={tapped ?? stored}
        onRatingChange={rate}
        disableStartButton={hasClosed || !isRatingOpen(end?.time)}
      />
      <UniversalBackButton />
    </>
  );
}

const styles = StyleSheet.create({ receipt: { alignItems: 'center', padding: 20 } });
