import { useMutation } from '@tanstack/react-query';
import { useNavigation } from 'expo-router';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { BottomRateRental, ReceiptCard, receiptLines, useEndedRental } from '@/rental/receipt';
import type { RentalReceiptParams } from '@/rental/routes';
import { Analytics } from '@/services/analytics';
import { useProcedures } from '@/services/procedures';
import { RoundBackButton } from '@/shell/back-button';
import { PageContainer } from '@/shell/components/PageContainer';
import { goHome } from '@/shell/goHome';
import { liveRegion } from '@/shell/platform/announce';
import { useAnnounced } from '@/shell/platform/useAnnounced';
import { showToast } from '@/shell/toast';
import { useNavigateWhenDone } from '@/shell/useNavigateWhenDone';

/** The receipt of a rental that has just ended. It closes once the rider has rated the ride. */
export function ConfirmationScreen({ id, earlyEndCompleted }: RentalReceiptParams) {
  const { t, tc } = useAppTranslation();
  const procedures = useProcedures();
  const navigation = useNavigation();
  const [rating, setRating] = useState(0);
  const { rental, isPending, stillActiveRental } = useEndedRental(id);
  const hasNotEnded = stillActiveRental !== undefined;

  useNavigateWhenDone(hasNotEnded, () => {
    goHome();
    showToast({
      type: 'error',
      title: t('youhaveanactiverental'),
      message: stillActiveRental?.hardware?.display_name ?? undefined,
    });
  });

  const { total, note } = receiptLines(rental);
  useAnnounced(
    rental
      ? [
          tc('rental.toast.success.rentalEnded'),
          `${tc('rental.receipt.totalAmount')} ${total}${note}`,
        ]
      : [],
  );

  function closeReceipt() {
    // A receipt that did not load says nothing about the price.
    const wasFree = rental && !rental.billing?.total;
    if (!earlyEndCompleted) goHome();
    // With this parameter, the scan tab tells the rider that nothing was charged.
    else if (wasFree) goHome('/scan', { earlyEndCompleted: 'true' });
    else goHome('/scan');
  }

  const rateRental = useMutation(
    procedures.rentalRating.mutationOptions({
      onSuccess() {
        // Each tapped star sends a rating, and the first answer closes the receipt: ignore later ones.
        if (!navigation.isFocused()) return;
        void Analytics.track('Receipt Screen Closed', { rental_id: id });
        showToast({ type: 'success', title: tc('rental.rating.success') });
        closeReceipt();
      },
      onError: () => showToast({ type: 'error', title: tc('rental.rating.error') }),
    }),
  );

  function rate(stars: number) {
    void Analytics.trackRentalRating(id, stars);
    setRating(stars);
    rateRental.mutate({ body: { rental_id: id, rating: stars } });
  }

  useEffect(() => {
    void Analytics.trackScreenView('Rental Receipt', { rental_id: id });
  }, [id]);

  return (
    <PageContainer loading={isPending || hasNotEnded}>
      <ScrollView {...liveRegion} contentContainerStyle={styles.page}>
        <ReceiptCard rental={rental} />
      </ScrollView>
      <BottomRateRental rating={rating} onRatingChange={rate} />
      {/* A rating would close the receipt, but it has just failed. */}
      {rateRental.isError && <RoundBackButton onPress={closeReceipt} style={styles.back} />}
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  back: { top: 16, left: 16 },
});
