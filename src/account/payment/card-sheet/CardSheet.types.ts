import type { ReactNode } from 'react';

import type { VelkaroCustomerAdapter } from '../VelkaroCustomerAdapter';

export type CardChoice = {
  paymentOption?: { image?: string; label?: string };
  paymentMethod?: { id: string; Card?: { brand?: string | null } };
  /** "Canceled" when the rider closed the sheet without choosing. */
  error?: { code: string; message: string };
};

type CardSheetProps = {
  visible: boolean;
  customerAdapter: VelkaroCustomerAdapter;
  customerEphemeralKeySecret: string;
  headerTextForSelectionScreen?: string;
  /** Called once for each time that the sheet was shown. It is closed by then. */
  onResult: (choice: CardChoice) => void;
};

/** The card service's own sheet, on which riders add, choose and remove cards. */
export type CardSheet = (props: CardSheetProps) => ReactNode;

/**
 * The customer's last choice on the sheet, which the card service remembers. Nothing until the sheet
 * has been shown to this customer since the app started.
 */
export type RetrievePaymentOptionSelection = (customerId: string) => Promise<CardChoice>;
