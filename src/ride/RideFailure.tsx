import { useAppTranslation } from '@/localisation';
import { Notice } from '@/shell/components/Notice';

/** In place of a rental, or a list of them, that did not arrive. */
export function RideFailure({ onRetry }: { onRetry: () => void }) {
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
