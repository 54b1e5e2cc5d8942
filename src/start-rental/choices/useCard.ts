import { useQuery } from '@tanstack/react-query';
import { useNavigation } from 'expo-router';
import { useRef, useState } from 'react';

import type { CardChoice as SheetResult } from '@/account/payment/card-sheet/CardSheet.types';
import { isChoice, usePaymentMethods } from '@/account/payment/usePaymentMethods';
import { useAppTranslation } from '@/localisation';
import { Analytics, failureDetails } from '@/services/analytics';
import type { SessionUser } from '@/services/auth';
import { useProcedures } from '@/services/procedures';
import type { PaymentCard } from '@/services/records';
import { storedKeys, type PaymentOption } from '@/services/storage/storedKeys';
import { showErrorToast } from '@/shell/toast';

import type { LinkedChoices } from './useChoices';

export type CardChoice = ReturnType<typeof useCard>;

/** The card that pays: what the rider picks, else a link's, else the last one, else the first. */
export function useCard(rider: SessionUser, hardware_id: string, linked: LinkedChoices) {
  const { t } = useAppTranslation();
  const navigation = useNavigation();
  const procedures = useProcedures();
  const payment = usePaymentMethods(rider);
  const customerId = rider.metadata.stripeCustomerId ?? '';
  const { data, isLoading, refetch } = useQuery(
    procedures.stripeCards.queryOptions({ customerId }, { enabled: !!customerId }),
  );
  const [picked, setPicked] = useState<PaymentOption>();
  const presses = useRef(0);

  async function openSheet() {
    const press = (presses.current += 1);
    const isReady = await payment.preparePaymentSheet();
    // With a slow network the rider may have gone on.
    if (press !== presses.current || !navigation.isFocused()) return;
    if (isReady) payment.setCustomerSheet(true);
    else showErrorToast(t('erroroccouredpleasetrylater'));
  }

  function handleResult({ paymentOption, paymentMethod, error }: SheetResult) {
    // Cards may have come or gone, whatever was chosen.
    void refetch();
    if (error || !paymentOption) return;
    const chosen = {
      image: paymentOption.image ?? '',
      label: paymentOption.label ?? '',
      id: paymentMethod?.id ?? '',
      brand: paymentMethod?.Card?.brand?.toLowerCase() || 'unknown',
    };
    setPicked(chosen);
    storedKeys.lastSelectedPaymentMethod.write(chosen).catch((failure: unknown) => {
      void Analytics.track('Payment Method Save Error', {
        hardware_id,
        screen: 'hardware',
        ...failureDetails(failure),
      });
    });
  }

  function usualCard(cards: readonly PaymentCard[]) {
    const usual =
      cards.find(({ id }) => id === linked.cardId) ??
      cards.find(card => isChoice(payment.paymentOption, card)) ??
      cards.find(isComplete);
    return usual && paymentOptionOf(usual);
  }

  /** Whether the rider's last choice has been looked up. */
  const isKnown = !!picked || payment.isChoiceKnown;

  return {
    /** Nothing until then: another card would be shown than the one that pays. */
    card: picked ?? (isKnown ? usualCard(data?.data ?? []) : undefined),
    /** For cards that come later than the press on "Rent". */
    usualCard,
    isLoading: isLoading || payment.loading || !isKnown,
    isKnown,
    payment,
    openSheet,
    /** For a rider who does not wait for the sheet. */
    keepSheetClosed() {
      presses.current += 1;
    },
    handleResult,
  };
}

function isComplete({ card }: PaymentCard) {
  return !!(card?.brand && card.last4 && card.exp_month && card.exp_year);
}

/** As the card sheet would tell of it. */
function paymentOptionOf({ id, card }: PaymentCard): PaymentOption {
  const brand = card?.brand ?? '';
  return { image: brand, label: card?.last4 ?? '', id, brand: brand || 'unknown' };
}
