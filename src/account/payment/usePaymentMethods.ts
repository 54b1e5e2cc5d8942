import { useMutation } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';

import { Analytics, failureDetails } from '@/services/analytics';
import type { SessionUser } from '@/services/auth';
import { inTime, serverInTime } from '@/services/inTime';
import { useProcedures } from '@/services/procedures';
import type { PaymentCard } from '@/services/records';
import { getSetupIntent } from '@/services/rest';
import { storedKeys, type PaymentOption } from '@/services/storage/storedKeys';

import { retrievePaymentOptionSelection } from './card-sheet/CardSheet';

type SheetParams = {
  /** The set-up intent's client secret. */
  paymentIntent?: string;
  ephemeralKey: string;
  /** The customer's id at the card service. */
  customer?: string;
};

/** The card service lets a key expire after an hour, and its sheet stays open for a while. */
const KEY_IS_GOOD_FOR_MS = 45 * 60_000;

/** "Rent" waits for the last choice, also when nobody answers. */
const LONGEST_LOOKUP_MS = 8_000;

const nothingChosen: PaymentOption = { image: '', label: '', id: '', brand: 'unknown' };

/**
 * Prepares and opens the card sheet, and knows the card that the rider chose last. Shows nothing of
 * its own: who asks hears whether it worked.
 */
export function usePaymentMethods({ phone, userToken, metadata }: SessionUser) {
  const customerId = metadata.stripeCustomerId ?? '';
  const [loading, setLoading] = useState(false);
  const [customerSheet, setCustomerSheet] = useState(false);
  const [paymentOption, setPaymentOption] = useState(nothingChosen);
  const [hasLookedUp, setLookedUp] = useState(false);
  const [paramsStripe, setParamsStripe] = useState<SheetParams>();
  const [heldKey, setHeldKey] = useState({ secret: '', goodUntil: 0 });
  const procedures = useProcedures();
  const ephemeralKeys = useMutation(
    procedures.ephemeralKeys.mutationOptions({
      onSuccess: ({ ephemeralKey }) =>
        setHeldKey({ secret: ephemeralKey ?? '', goodUntil: Date.now() + KEY_IS_GOOD_FOR_MS }),
    }),
  );

  const start = useEffectEvent(() => {
    ephemeralKeys.mutate({ customerId });
    void fetchLastSelectedPaymentMethod().finally(() => setLookedUp(true));
  });
  useEffect(() => {
    if (customerId) start();
  }, [customerId]);

  async function fetchSheetParams(force: boolean): Promise<SheetParams> {
    const canReuse = !force && Date.now() < heldKey.goodUntil;
    const ephemeralKey =
      (canReuse && heldKey.secret) ||
      (await serverInTime(ephemeralKeys.mutateAsync({ customerId }))).ephemeralKey;
    if (!ephemeralKey) throw new Error('Failed to retrieve ephemeral key');
    const intent = await getSetupIntent(phone, userToken);
    if (!intent) throw new Error('Failed to retrieve setup intent');
    return {
      paymentIntent: intent.client_secret ?? undefined,
      ephemeralKey,
      customer: intent.customer ?? undefined,
    };
  }

  /** Asks for a new set-up intent each time, and with `force` for a new ephemeral key too. */
  async function preparePaymentSheet(force = false) {
    setLoading(true);
    const params = await fetchSheetParams(force).catch((error: unknown) => {
      void Analytics.track('Payment Sheet Fetch Error', failureDetails(error));
    });
    setLoading(false);
    if (params) setParamsStripe(params);
    return !!params;
  }

  async function initializePaymentSheet(force = false) {
    const isReady = await preparePaymentSheet(force);
    if (isReady) setCustomerSheet(true);
    return isReady;
  }

  /** The card service's word on the last choice. Without one, the phone's own becomes current. */
  async function fetchLastLastSelectedPaymentMethod() {
    const chosen = await askCardService(customerId).catch((error: unknown) => {
      void Analytics.track('Payment Option Retrieval Error', failureDetails(error));
    });
    if (!chosen) setPaymentOption((await readRememberedChoice()) ?? nothingChosen);
    return chosen;
  }

  async function fetchLastSelectedPaymentMethod() {
    const chosen = await fetchLastLastSelectedPaymentMethod();
    if (!chosen) return;
    setPaymentOption(chosen);
    storedKeys.lastSelectedPaymentMethod.write(chosen).catch(trackStorageError);
  }

  return {
    loading,
    customerSheet,
    setCustomerSheet,
    /** Perhaps an earlier rider's card, or one that is gone: it counts if the rider still has it. */
    paymentOption,
    /** Whether `paymentOption` tells already what there is to know. */
    isChoiceKnown: hasLookedUp || !customerId,
    paramsStripe,
    initializePaymentSheet,
    fetchLastSelectedPaymentMethod,
    fetchLastLastSelectedPaymentMethod,
    reInitializePaymentSheet: () => initializePaymentSheet(true),
    preparePaymentSheet,
  };
}

async function askCardService(customerId: string): Promise<PaymentOption | undefined> {
  const { paymentOption, paymentMethod, error } = await serverInTime(
    retrievePaymentOptionSelection(customerId),
    LONGEST_LOOKUP_MS,
  );
  if (paymentOption) {
    return {
      image: paymentOption.image ?? '',
      label: paymentOption.label ?? '',
      id: paymentMethod?.id ?? '',
      brand: paymentMethod?.Card?.brand ?? 'unknown',
    };
  }
  if (error) throw new Error(error.message);
}

const readRememberedChoice = () =>
  inTime(storedKeys.lastSelectedPaymentMethod.read(), LONGEST_LOOKUP_MS).catch(trackStorageError);

/** The profile stores a choice without its id; its label ends like the card's number. */
export function isChoice({ id, label }: PaymentOption, { id: cardId, card }: PaymentCard) {
  return id ? id === cardId : !!card?.last4 && label.endsWith(card.last4);
}

function trackStorageError(error: unknown) {
  void Analytics.track('Payment Storage Error', failureDetails(error));
}
