import { translate } from '@/localisation';
import { severalAttempts, type LockOutcome } from '@/services/locks';
import { showToast } from '@/shell/toast';

const place = { position: 'top', topOffset: 75 } as const;

/** Tells the rider how it goes with a lock that is given `severalAttempts`. */
export function showRetryToast(
  outcome: LockOutcome,
  /** Why all of them were in vain, where it is not that the lock stayed closed. */
  failure?: { title: string; message: string },
) {
  if (outcome.type === 'retrying') {
    showToast({
      ...place,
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
      ...place,
      type: 'error',
      title: translate('rental.toast.error.bluetoothConnectionFailed'),
      message: translate('rental.toast.error.unableToCompleteAfterAttempts'),
    });
  } else {
    showToast({ ...place, type: 'error', ...(failure ?? notUnlocked()) });
  }
}

const notUnlocked = () => ({
  title: translate('rental.toast.error.unlockFailed'),
  message: translate('rental.toast.error.unableToUnlock'),
});
