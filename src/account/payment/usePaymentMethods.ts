import { useMutation } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';

import { Analytics, failureDetails } from '@/services/analytics';
import type { SessionUser } from '@/services/auth';
import { useProcedures } from '@/services/procedures';
import type { PaymentCard } from '@/services/records';
import { getSetupIntent } from '@/services/rest';
import { storedKeys, type PaymentOption } from '@/services/storage/storedKeys';
import { withTimeout, withServerTimeout } from '@/services/withTimeout';

import { retrievePaymentOptionSelection } from './card-sheet/CardSheet';

type SheetParams = {
  /** The set-up intent's client secret. */
  paymentIntent?: string;
  ephemeralKey: string;
  /** The rider's customer id at Stripe. */
  customer?: string;
};

/** Stripe keys expire after an hour; the rest is for the time that the sheet is open. */
const REUSE_KEY_FOR_MS = 45 * 60_000;

/** Short, because the "Rent" button waits for the card that was chosen last. */
const LONGEST_LOOKUP_MS = 8_000;

const noPaymentOption: PaymentOption = { image: '', label: '', id: '', brand: 'unknown' };

/**
 * Prepares and opens Stripe's card sheet, and looks up the card that was chosen last. Failures are
 * not shown here: the functions answer whether they succeeded, and callers tell the rider.
 */
export function usePaymentMethods({ phone, userToken, metadata }: SessionUser) {
  const customerId = metadata.stripeCustomerId ?? '';
  const [loading, setLoading] = useState(false);
  const [customerSheet, setCustomerSheet] = useState(false);
  const [paymentOption, setPaymentOption] = useState(noPaymentOption);
  const [hasLookedUp, setLookedUp] = useState(false);
  const [paramsStripe, setParamsStripe] = useState<SheetParams>();
  const [cachedKey, setCachedKey] = useState({ secret: '', reuseUntil: 0 });
  const procedures = useProcedures();
  const ephemeralKeys = useMutation(
    procedures.ephemeralKeys.mutationOptions({
      onSuccess: ({ ephemeralKey }) =>
        setCachedKey({ secret: ephemeralKey ?? '', reuseUntil: Date.now() + REUSE_KEY_FOR_MS }),
    }),
  );

  const loadKeyAndLastChoice = useEffectEvent(() => {
    ephemeralKeys.mutate({ customerId });
    void fetchLastSelectedPaymentMethod().finally(() => setLookedUp(true));
  });
  useEffect(() => {
    if (customerId) loadKeyAndLastChoice();
  }, [customerId]);

  async function getEphemeralKey(force: boolean) {
    const canReuse = !force && Date.now() < cachedKey.reuseUntil;
    if (canReuse && cachedKey.secret) return cachedKey.secret;
    const { ephemeralKey } = await withServerTimeout(ephemeralKeys.mutateAsync({ customerId }));
    if (!ephemeralKey) throw new Error('Failed to retrieve ephemeral key');
    return ephemeralKey;
  }

  async function fetchSheetParams(force: boolean): Promise<SheetParams> {
    const ephemeralKey = await getEphemeralKey(force);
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

  /** Asks Stripe for the last choice. If there is none, `paymentOption` is read from the phone. */
  async function fetchLastLastSelectedPaymentMethod() {
    const chosen = await fetchLastChoice(customerId).catch((error: unknown) => {
      void Analytics.track('Payment Option Retrieval Error', failureDetails(error));
    });
    if (!chosen) setPaymentOption((await readStoredChoice()) ?? noPaymentOption);
    return chosen;
  }

  /** Asks for the last choice, and keeps Stripe's answer in `paymentOption` and on the phone. */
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
    /** May be a removed card or another rider's: look it up among the rider's cards by `isSameCard`. */
    paymentOption,
    /** False until the last choice has been looked up for the first time. */
    isChoiceKnown: hasLookedUp || !customerId,
    paramsStripe,
    initializePaymentSheet,
    fetchLastSelectedPaymentMethod,
    fetchLastLastSelectedPaymentMethod,
    reInitializePaymentSheet: () => initializePaymentSheet(true),
    preparePaymentSheet,
  };
}

async function fetchLastChoice(customerId: string): Promise<PaymentOption | undefined> {
  const { paymentOption, paymentMethod, error } = await withServerTimeout(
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

const readStoredChoice = () =>
  withTimeout(storedKeys.lastSelectedPaymentMethod.read(), LONGEST_LOOKUP_MS).catch(
    trackStorageError,
  );

/** The profile tab stores choices without an id: these are compared by the last four digits. */
export function isSameCard({ id, label }: PaymentOption, { id: cardId, card }: PaymentCard) {
  return id ? id === cardId : !!card?.last4 && label.endsWith(card.last4);
}

function trackStorageError(error: unknown) {
  void Analytics.track('Payment Storage Error', failureDetails(error));
}
