import type { CardPaymentProvider as Provider } from './CardPaymentProvider.types';

/** Stripe's payment sheet exists on phones only, so there is nothing to provide. */
export const CardPaymentProvider: Provider = ({ children }) => children;
