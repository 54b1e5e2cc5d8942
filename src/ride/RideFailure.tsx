import { useAppTranslation } from '@/localisation';
import { Notice } from '@/shell/components/Notice';

type RideFailureProps = {
  /** In the server's words, such as that the rider must sign in again. */
  reason?: string;
  onRetry: () => void;
};

/** In place of a rental, or a list of them, that did not arrive. */
export function RideFailure({ reason, onRetry }: RideFailureProps) {
  const { t } = useAppTranslation();
  return (
    <Notice
      text={
        reason ||
        t(
          'werehavingsometroblecommunicatingwithvelkaropleasemakesureyourdeviceisconnectedtotheinternetandtryagain',
        )
      }
      onRetry={onRetry}
    />
  );
}
