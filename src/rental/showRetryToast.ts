import { translate } from '@/localisation';
import { severalAttempts, type LockOutcome } from '@/services/locks';
import { showToast } from '@/shell/toast';

const placement = { position: 'top', topOffset: 75 } as const;

/** For a lock command with `severalAttempts`: shows each retry, and the failure of the last one. */
export function showRetryToast(
  outcome: LockOutcome,
  /** The texts for the failure, if they should not say that the lock could not be opened. */
  failure?: { title: string; message: string },
) {
  if (outcome.type === 'retrying') {
    showToast({
      ...placement,
      type: 'info',
      title: translate('rental.toast.info.retryingConnection'),
      message: translate('rental.toast.info.attemptCount', {
        current: outcome.attempt,
        max: severalAttempts.attempts,
      }),
      visibilityTime: 2_000,
    });
  }
  if (outcome.type !== 'failed' || !outcome.isLast) return;
  if (outcome.why === 'outOfTime') {
    showToast({
      ...placement,
      type: 'error',
      title: translate('rental.toast.error.bluetoothConnectionFailed'),
      message: translate('rental.toast.error.unableToCompleteAfterAttempts'),
    });
  } else {
    showToast({ ...placement, type: 'error', ...(failure ?? unlockFailure()) });
  }
}

const unlockFailure = () => ({
  title: translate('rental.toast.error.unlockFailed'),
  message: translate('rental.toast.error.unableToUnlock'),
});
