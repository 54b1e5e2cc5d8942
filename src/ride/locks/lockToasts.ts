import { type TextKey, translate } from '@/localisation';
import { showToast } from '@/shell/toast';

export type LockAction = 'unlock' | 'lock';

/** Both name the unit for a rider who sees another screen by then. */
export function tellDone(action: LockAction, unit?: string) {
  showToast({
    type: 'success',
    position: 'top',
    title: titled(
      unit,
      action === 'unlock'
        ? 'rental.toast.success.hardwareUnlocked'
        : 'rental.toast.success.hardwareLocked',
    ),
    message: translate('rental.toast.success.continueWithRental'),
  });
}

export function tellFailed(action: LockAction, message: string, unit?: string) {
  showToast({
    type: 'error',
    position: 'top',
    title: titled(
      unit,
      action === 'unlock' ? 'rental.toast.error.unlocking' : 'rental.toast.error.locking',
    ),
    message,
  });
}

const titled = (unit: string | undefined, title: TextKey) =>
  unit ? `${unit}: ${translate(title)}` : translate(title);
