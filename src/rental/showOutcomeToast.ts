import { translate } from '@/localisation';
import { severalAttempts, type LockOutcome } from '@/services/locks';
import { showToast } from '@/shell/toast';

const placement = { position: 'top', topOffset: 75 } as const;

type ToastTexts = { title: string; message: string };

/** Shows a toast for each retry of a lock command, and one if the last attempt fails. */
export function showOutcomeToast(
  outcome: LockOutcome,
  /** By default, the toast says that the lock could not be opened. */
  failure?: ToastTexts,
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
  } else if (outcome.type === 'failed' && outcome.isLast) {
    const texts = outcome.why === 'outOfTime' ? connectionFailure() : (failure ?? unlockFailure());
    showToast({ ...placement, type: 'error', ...texts });
  }
}

const connectionFailure = (): ToastTexts => ({
  title: translate('rental.toast.error.bluetoothConnectionFailed'),
  message: translate('rental.toast.error.unableToCompleteAfterAttempts'),
});

const unlockFailure = (): ToastTexts => ({
  title: translate('rental.toast.error.unlockFailed'),
  message: translate('rental.toast.error.unableToUnlock'),
});
