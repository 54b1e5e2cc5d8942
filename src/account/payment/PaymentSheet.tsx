import { useAppTranslation } from '@/localisation';
import { useAuth } from '@/services/auth';
import { showErrorToast, showToast } from '@/shell/toast';

import { CardSheet } from './card-sheet/CardSheet';
import type { CardChoice } from './card-sheet/CardSheet.types';
import type { usePaymentMethods } from './usePaymentMethods';
import { VelkaroCustomerAdapter } from './VelkaroCustomerAdapter';

/** A phone's sheet lies half over the toast: the reason must still stand there once it is closed. */
const READING_MS = 10_000;

type PaymentSheetProps = {
  payment: Pick<
    ReturnType<typeof usePaymentMethods>,
    'customerSheet' | 'setCustomerSheet' | 'paramsStripe'
  >;
  headerText?: string;
  /** The rider has chosen, or has closed the sheet: then with an `error`. */
  onResult: (choice: CardChoice) => void;
};

/** The rider's own cards on the card sheet, shown whenever `usePaymentMethods` says so. */
export function PaymentSheet({ payment, headerText, onResult }: PaymentSheetProps) {
  const { t } = useAppTranslation();
  const { phone, userToken, metadata } = useAuth().user;
  const { customerSheet, setCustomerSheet, paramsStripe } = payment;
  if (!metadata.stripeCustomerId || !paramsStripe) return null;

  return (
    <CardSheet
      visible={customerSheet}
      customerAdapter={
        new VelkaroCustomerAdapter(
          metadata.stripeCustomerId,
          phone,
          userToken,
          paramsStripe.paymentIntent,
          ({ message }) =>
            showToast({ type: 'error', title: t('error'), message, visibilityTime: READING_MS }),
        )
      }
      customerEphemeralKeySecret={paramsStripe.ephemeralKey}
      headerTextForSelectionScreen={headerText}
      onResult={choice => {
        setCustomerSheet(false);
        if (choice.error && choice.error.code !== 'Canceled') showErrorToast(choice.error);
        onResult(choice);
      }}
    />
  );
}
