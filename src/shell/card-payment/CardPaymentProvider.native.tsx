import { lazy, Suspense, useEffect, useState } from 'react';

import { useAuth } from '@/services/auth';
import { settings } from '@/services/settings';

import type { CardPaymentProvider as Provider } from './CardPaymentProvider.types';

const CardService = lazy(async () => {
  const { StripeProvider } = await import('@stripe/stripe-react-native');
  return { default: StripeProvider };
});

/** The card service is large and no first screen needs it, so it starts once the app stands. */
export const CardPaymentProvider: Provider = ({ children }) => {
  const [isStarted, setStarted] = useState(false);

  useEffect(() => {
    const start = requestIdleCallback(() => setStarted(true));
    return () => cancelIdleCallback(start);
  }, []);

  const { userToken } = useAuth().user;
  useEffect(() => {
    if (userToken) return forgetRider;
  }, [userToken]);

  return (
    <>
      {children}
      {isStarted && (
        <Suspense>
          <CardService
            publishableKey={settings.CARD_PUBLISHABLE_KEY}
            merchantIdentifier={settings.WALLET_MERCHANT_ID}
          >
            {[]}
          </CardService>
        </Suspense>
      )}
    </>
  );
};

/** The card service keeps its customer signed in until it is told that the rider has left. */
function forgetRider() {
  import('@stripe/stripe-react-native')
    .then(({ resetPaymentSheetCustomer }) => resetPaymentSheetCustomer())
    .catch(() => {});
}
