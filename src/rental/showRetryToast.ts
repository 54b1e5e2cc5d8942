import { translate } from '@/localisation';
import type { LockOutcome } from '@/services/locks';
import { showToast } from '@/shell/toast';

const place = { position: 'top', topOffset: 75 } as const;

/** Tells the rider how it goes with a lock that is tried several times. */
export function showRetryToast(outcome: LockOutcome, maxAttempts: number) {
  if (outcome.type === 'retrying') {
    showToast({
      ...place,
      type: 'info',
      title: translate('rental.toast.info.retryingConnection'),
      message: translate('rental.toast.info.attemptCount', {
        current: outcome.attempt,
        max: maxAttempts,
      }),
      visibilityTime: 2_000,
    });
  }
  if (outcome.type !== 'failed' || !outcome.isLast) return;
  const isOutOfTime = outcome.why === 'outOfTime';
  showToast({
    ...place,
    type: 'error',
    title: translate(
      isOutOfTime
        ? 'rental.toast.error.bluetoothConnectionFailed'
        : 'rental.toast.error.unlockFailed',
    ),
    message: translate(
      isOutOfTime
        ? 'rental.toast.error.unableToCompleteAfterAttempts'
        : 'rental.toast.error.unableToUnlock',
    ),
  });
}
