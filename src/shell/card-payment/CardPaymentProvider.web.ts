import type { CardPaymentProvider as Provider } from './CardPaymentProvider.types';

/** A browser has no card sheets of its own to make ready. */
export const CardPaymentProvider: Provider = ({ children }) => children;
