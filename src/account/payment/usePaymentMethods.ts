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

/** Stripe's ephemeral keys expire after 60 minutes: this leaves 15 for the time that the sheet is open. */
const REUSE_KEY_FOR_MS = 45 * 60_000;

/** Short, because the "Rent" button waits for the card that was chosen last. */
const LONGEST_LOOKUP_MS = 8_000;

const noPaymentOption: PaymentOption = { image: '', label: '', id: '', brand: 'unknown' };

/**
 * Prepares and opens Stripe's card sheet, and looks up the card that was chosen last. Shows no errors: the
 * functions return whether they succeeded, and callers tell the rider.
 */
export function usePaymentMethods({ phone, userToken, metadata }: SessionUser) {
  const customerId = metadata.stripeCustomerId ?? '';
  const [loading, setLoading] = useState(false);
  const [customerSheet, setCustomerSheet] = useState(false);
  const [paramsStripe, setParamsStripe] = useState<SheetParams>();
  const getEphemeralKey = useEphemeralKey(customerId);
  const lastChoice = useLastChoice(customerId);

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

  return {
    ...lastChoice,
    /** True while the card sheet is being prepared. */
    loading,
    /** Whether the sheet is open. */
    customerSheet,
    setCustomerSheet,
    paramsStripe,
    preparePaymentSheet,
    initializePaymentSheet,
    reInitializePaymentSheet: () => initializePaymentSheet(true),
  };
}

/** Fetches an ephemeral key ahead of time. Returns a function that reuses it while it is fresh. */
function useEphemeralKey(customerId: string) {
  const [cachedKey, setCachedKey] = useState({ secret: '', reuseUntil: 0 });
  const procedures = useProcedures();
  const { mutate, mutateAsync } = useMutation(
    procedures.ephemeralKeys.mutationOptions({
      onSuccess: ({ ephemeralKey }) =>
        setCachedKey({ secret: ephemeralKey ?? '', reuseUntil: Date.now() + REUSE_KEY_FOR_MS }),
    }),
  );

  useEffect(() => {
    if (customerId) mutate({ customerId });
  }, [customerId, mutate]);

  return async function getEphemeralKey(force: boolean) {
    const canReuse = !force && Date.now() < cachedKey.reuseUntil;
    if (canReuse && cachedKey.secret) return cachedKey.secret;
    const { ephemeralKey } = await withServerTimeout(mutateAsync({ customerId }));
    if (!ephemeralKey) throw new Error('Failed to retrieve ephemeral key');
    return ephemeralKey;
  };
}

function useLastChoice(customerId: string) {
  const [paymentOption, setPaymentOption] = useState(noPaymentOption);
  const [hasLookedUp, setLookedUp] = useState(false);

  const lookUp = useEffectEvent(() => {
    void fetchLastSelectedPaymentMethod().finally(() => setLookedUp(true));
  });
  useEffect(() => {
    if (customerId) lookUp();
  }, [customerId]);

  /** Resolves to the last choice on the card sheet. Without one, restores `paymentOption` from storage. */
  async function fetchLastLastSelectedPaymentMethod() {
    const chosen = await fetchStripeChoice(customerId).catch((error: unknown) => {
      void Analytics.track('Payment Option Retrieval Error', failureDetails(error));
    });
    if (!chosen) setPaymentOption((await readStoredChoice()) ?? noPaymentOption);
    return chosen;
  }

  async function fetchLastSelectedPaymentMethod() {
    const chosen = await fetchLastLastSelectedPaymentMethod();
    if (!chosen) return;
    setPaymentOption(chosen);
    storedKeys.lastSelectedPaymentMethod.write(chosen).catch(trackStorageError);
  }

  return {
    /** May be a removed card or another rider's: look it up among the rider's cards by `isSameCard`. */
    paymentOption,
    /** False until the rider's last choice has been looked up once. */
    isChoiceKnown: hasLookedUp || !customerId,
    fetchLastSelectedPaymentMethod,
    fetchLastLastSelectedPaymentMethod,
  };
}

async function fetchStripeChoice(customerId: string): Promise<PaymentOption | undefined> {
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
