import { translate } from '@/localisation';
import { showToast } from '@/shell/toast';

export type LockAction = 'unlock' | 'lock';

/** As `useUnitNamePrefix` gives it, for a unit that may move when its screen has gone. */
type Titled = (title: string) => string;
const asItIs: Titled = title => title;

export function tellDone(action: LockAction, titled = asItIs) {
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

export function tellFailed(action: LockAction, message: string, titled = asItIs) {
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
