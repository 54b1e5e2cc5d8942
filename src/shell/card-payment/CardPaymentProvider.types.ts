import type { ReactNode } from 'react';

/** Lets the screens inside it open Stripe's payment sheet. */
export type CardPaymentProvider = (props: { children: ReactNode }) => ReactNode;
