import { useAppTranslation } from '@/localisation';
import { useAuth } from '@/services/auth';
import { showErrorToast, showToast } from '@/shell/toast';

import { CardSheet } from './card-sheet/CardSheet';
import type { CardSheetResult } from './card-sheet/CardSheet.types';
import type { usePaymentMethods } from './usePaymentMethods';
import { VelkaroCustomerAdapter } from './VelkaroCustomerAdapter';

/** Long, because the card sheet covers half of the toast until the rider closes it. */
const ERROR_TOAST_MS = 10_000;

type PaymentSheetProps = {
  payment: Pick<
    ReturnType<typeof usePaymentMethods>,
    'customerSheet' | 'setCustomerSheet' | 'paramsStripe'
  >;
  headerText?: string;
  /** Called when the sheet has closed; with an `error` unless the rider chose a card. */
  onResult: (result: CardSheetResult) => void;
};

/** The card sheet with the signed-in rider's cards. `usePaymentMethods` opens it. */
export function PaymentSheet({ payment, headerText, onResult }: PaymentSheetProps) {
  const { t } = useAppTranslation();
  const { phone, userToken, metadata } = useAuth().user;
  const { customerSheet, setCustomerSheet, paramsStripe } = payment;
  if (!metadata.stripeCustomerId || !paramsStripe) return null;

  const customerAdapter = new VelkaroCustomerAdapter(
    metadata.stripeCustomerId,
    phone,
    userToken,
    paramsStripe.paymentIntent,
    ({ message }) =>
      showToast({ type: 'error', title: t('error'), message, visibilityTime: ERROR_TOAST_MS }),
  );

  function handleResult(result: CardSheetResult) {
    setCustomerSheet(false);
    // Stripe's own message is for developers, even if the phone merely has no connection.
    const hasFailed = !!result.error && result.error.code !== 'Canceled';
    if (hasFailed) showErrorToast(t('erroroccouredpleasetrylater'));
    onResult(result);
  }

  return (
    <CardSheet
      visible={customerSheet}
      customerAdapter={customerAdapter}
      customerEphemeralKeySecret={paramsStripe.ephemeralKey}
      headerTextForSelectionScreen={headerText}
      onResult={handleResult}
    />
  );
}
