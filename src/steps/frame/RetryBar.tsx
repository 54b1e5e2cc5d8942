import { useAppTranslation } from '@/localisation';
import { BottomHeaderDual } from '@/shell/components/BottomHeaderDual';

export type WaysOn = {
  onRetry: () => void;
  /** For riders who may go on all the same. */
  onContinue?: () => void;
  onCancel?: () => void;
};

/** Something failed: the rider tries again, or goes another way. */
export function RetryBar({ title, onRetry, onContinue, onCancel }: WaysOn & { title?: string }) {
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
