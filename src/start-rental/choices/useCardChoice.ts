import { useQuery } from '@tanstack/react-query';
import { useNavigation } from 'expo-router';
import { useRef, useState } from 'react';

import type { CardSheetResult } from '@/account/payment/card-sheet/CardSheet.types';
import { isSameCard, usePaymentMethods } from '@/account/payment/usePaymentMethods';
import { useAppTranslation } from '@/localisation';
import { Analytics, failureDetails } from '@/services/analytics';
import type { SessionUser } from '@/services/auth';
import { useProcedures } from '@/services/procedures';
import type { PaymentCard } from '@/services/records';
import { storedKeys, type PaymentOption } from '@/services/storage/storedKeys';
import { showErrorToast } from '@/shell/toast';

export type CardChoice = ReturnType<typeof useCardChoice>;

/** The card that pays: the rider's pick, else a link's, else the one used last, else the first. */
export function useCardChoice(rider: SessionUser, hardwareId: string, linkedCardId?: string) {
  const { t } = useAppTranslation();
  const navigation = useNavigation();
  const procedures = useProcedures();
  const payment = usePaymentMethods(rider);
  const customerId = rider.metadata.stripeCustomerId ?? '';
  const { data, isLoading, refetch } = useQuery(
    procedures.stripeCards.queryOptions({ customerId }, { enabled: !!customerId }),
  );
  const [picked, setPicked] = useState<PaymentOption>();
  /** Counts the requests to open the card sheet. Only the latest one may still open it. */
  const latestRequest = useRef(0);

  async function openCardSheet() {
    const request = (latestRequest.current += 1);
    const isReady = await payment.preparePaymentSheet();
    // Preparing may take long: the rider may have pressed "Rent" or left the screen.
    if (request !== latestRequest.current || !navigation.isFocused()) return;
    if (isReady) payment.setCustomerSheet(true);
    else showErrorToast(t('erroroccouredpleasetrylater'));
  }

  function handleSheetResult({ paymentOption, paymentMethod, error }: CardSheetResult) {
    // The rider may have added or removed cards on the sheet, also without choosing one.
    void refetch();
    if (error || !paymentOption) return;
    const chosen = {
      image: paymentOption.image ?? '',
      label: paymentOption.label ?? '',
      id: paymentMethod?.id ?? '',
      brand: paymentMethod?.Card?.brand?.toLowerCase() || 'unknown',
    };
    setPicked(chosen);
    storedKeys.lastSelectedPaymentMethod
      .write(chosen)
      .catch((failure: unknown) => trackSaveFailed(hardwareId, failure));
  }

  function findDefaultCard(cards: readonly PaymentCard[]) {
    const card =
      cards.find(({ id }) => id === linkedCardId) ??
      cards.find(saved => isSameCard(payment.paymentOption, saved)) ??
      cards.find(hasAllDetails);
    return card && toPaymentOption(card);
  }

  const isSettled = !!picked || payment.isChoiceKnown;
  // Wait until the last used card is known: any other default may be wrong.
  const defaultCard = isSettled ? findDefaultCard(data?.data ?? []) : undefined;

  return {
    card: picked ?? defaultCard,
    /** For the checks after "Rent", which fetch the cards anew. */
    findDefaultCard,
    isLoading: isLoading || payment.loading || !isSettled,
    isSettled,
    payment,
    openCardSheet,
    cancelOpeningSheet() {
      latestRequest.current += 1;
    },
    handleSheetResult,
  };
}

function trackSaveFailed(hardware_id: string, error: unknown) {
  void Analytics.track('Payment Method Save Error', {
    hardware_id,
    screen: 'hardware',
    ...failureDetails(error),
  });
}

function hasAllDetails({ card }: PaymentCard) {
  return !!(card?.brand && card.last4 && card.exp_month && card.exp_year);
}

/** Turns a saved card into the form that the card sheet returns. */
function toPaymentOption({ id, card }: PaymentCard): PaymentOption {
  const brand = card?.brand ?? '';
  return { image: brand, label: card?.last4 ?? '', id, brand: brand || 'unknown' };
}
