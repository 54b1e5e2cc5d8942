import type { ReactNode } from 'react';

import type { VelkaroCustomerAdapter } from '../VelkaroCustomerAdapter';

export type CardSheetResult = {
  paymentOption?: { image?: string; label?: string };
  paymentMethod?: { id: string; Card?: { brand?: string | null } };
  /** "Canceled" when the rider closed the sheet without choosing. */
  error?: { code: string; message: string };
};

export type CardSheetProps = {
  visible: boolean;
  customerAdapter: VelkaroCustomerAdapter;
  customerEphemeralKeySecret: string;
  headerTextForSelectionScreen?: string;
  /** Called once each time that the sheet has closed. */
  onResult: (result: CardSheetResult) => void;
};

/** Stripe's sheet, or a browser's stand-in for it: riders add, choose and remove cards there. */
export type CardSheetComponent = (props: CardSheetProps) => ReactNode;

/**
 * Resolves to the card that the customer chose last on the sheet, or to an empty result if the sheet has not
 * been opened for this customer since the app started.
 */
export type RetrievePaymentOptionSelection = (customerId: string) => Promise<CardSheetResult>;
