import { useAppTranslation } from '@/localisation';
import { BottomHeaderDual } from '@/shell/components/BottomHeaderDual';

export type RetryActions = {
  onRetry: () => void;
  /** Offers "Continue" instead of "Cancel", to riders who may ignore the failure. */
  onContinue?: () => void;
  onCancel?: () => void;
};

/** The bar that offers "Retry" after a failure. */
export function RetryBar({
  title,
  onRetry,
  onContinue,
  onCancel,
}: RetryActions & { title?: string }) {
  const { tc } = useAppTranslation();
  const headerText = title ?? tc('rentalDetailsLayout.endingRental');
  const retry = tc('rentalDetailsLayout.retry');

  return onContinue ? (
    <BottomHeaderDual
      onlyShowText
      headerText={headerText}
      primaryButtonText={tc('rentalDetailsLayout.continue')}
      onPrimaryButtonPress={onContinue}
      secondaryButtonText={retry}
      onSecondaryButtonPress={onRetry}
    />
  ) : (
    <BottomHeaderDual
      onlyShowText
      headerText={headerText}
      primaryButtonText={retry}
      onPrimaryButtonPress={onRetry}
      secondaryButtonText={tc('rentalDetailsLayout.cancel')}
      onSecondaryButtonPress={onCancel}
    />
  );
}
