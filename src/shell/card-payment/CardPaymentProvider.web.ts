import type { CardPaymentProvider as Provider } from './CardPaymentProvider.types';

/** Does nothing in browsers: Stripe's payment sheet exists on phones only. */
export const CardPaymentProvider: Provider = ({ children }) => children;
