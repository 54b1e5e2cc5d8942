import { useAppTranslation } from '@/localisation';
import { Notice } from '@/shell/components/Notice';

/** In place of a list that did not arrive. */
export function ListFailure({ onRetry }: { onRetry: () => void }) {
  const { t } = useAppTranslation();
  return (
    <Notice
      text={t(
        'werehavingsometroblecommunicatingwithvelkaropleasemakesureyourdeviceisconnectedtotheinternetandtryagain',
      )}
      onRetry={onRetry}
    />
  );
}
