import type { ReactNode } from 'react';

/** Lets the screens within open the payment sheet of Stripe. */
export type CardPaymentProvider = (props: { children: ReactNode }) => ReactNode;
