import type { ReactNode } from 'react';

/** Makes the card service's sheets ready for the screens within. */
export type CardPaymentProvider = (props: { children: ReactNode }) => ReactNode;
