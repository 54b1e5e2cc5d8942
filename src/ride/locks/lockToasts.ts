import { translate } from '@/localisation';
import { showToast } from '@/shell/toast';

export type LockAction = 'unlock' | 'lock';

/** From `useUnitNamePrefix`: adds the unit's name if the rider sees another screen by then. */
type Titled = (title: string) => string;
const unchanged: Titled = title => title;

export function showLockSuccess(action: LockAction, titled = unchanged) {
  showToast({
    type: 'success',
    position: 'top',
    title: titled(
      translate(
        action === 'unlock'
          ? 'rental.toast.success.hardwareUnlocked'
          : 'rental.toast.success.hardwareLocked',
      ),
    ),
    message: translate('rental.toast.success.continueWithRental'),
  });
}

export function showLockError(action: LockAction, message: string, titled = unchanged) {
  showToast({
    type: 'error',
    position: 'top',
    title: titled(
      translate(
        action === 'unlock' ? 'rental.toast.error.unlocking' : 'rental.toast.error.locking',
      ),
    ),
    message,
  });
}
