import { lazy, Suspense, useEffect, useState } from 'react';

import { useAuth } from '@/services/auth';
import { settings } from '@/services/settings';

import type { CardPaymentProvider as Provider } from './CardPaymentProvider.types';

const LazyStripeProvider = lazy(async () => {
  const { StripeProvider } = await import('@stripe/stripe-react-native');
  return { default: StripeProvider };
});

/** Loads Stripe only once the app is idle: it is large, and no first screen needs it. */
export const CardPaymentProvider: Provider = ({ children }) => {
  const [isStarted, setStarted] = useState(false);

  useEffect(() => {
    const start = requestIdleCallback(() => setStarted(true));
    return () => cancelIdleCallback(start);
  }, []);

  const { userToken } = useAuth().user;
  useEffect(() => {
    if (userToken) return signOutOfStripe;
  }, [userToken]);

  return (
    <>
      {children}
      {isStarted && (
        <Suspense>
          <LazyStripeProvider
            publishableKey={settings.CARD_PUBLISHABLE_KEY}
            merchantIdentifier={settings.WALLET_MERCHANT_ID}
          >
            {[]}
          </LazyStripeProvider>
        </Suspense>
      )}
    </>
  );
};

/** Called when the rider signs out: otherwise Stripe would keep its customer signed in. */
function signOutOfStripe() {
  import('@stripe/stripe-react-native')
    .then(({ resetPaymentSheetCustomer }) => resetPaymentSheetCustomer())
    .catch(() => {});
}
