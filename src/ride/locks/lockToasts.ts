import { translate } from '@/localisation';
import { showToast } from '@/shell/toast';

export type LockAction = 'unlock' | 'lock';

const titles = {
  unlock: {
    success: 'rental.toast.success.hardwareUnlocked',
    error: 'rental.toast.error.unlocking',
  },
  lock: {
    success: 'rental.toast.success.hardwareLocked',
    error: 'rental.toast.error.locking',
  },
} as const;

/** From `useUnitNamePrefix`: adds the unit's name to the title if another screen is open. */
type WithUnitName = (title: string) => string;
const unchanged: WithUnitName = title => title;

export function showLockSuccess(action: LockAction, withUnitName = unchanged) {
  showToast({
    type: 'success',
    position: 'top',
    title: withUnitName(translate(titles[action].success)),
    message: translate('rental.toast.success.continueWithRental'),
  });
}

export function showLockError(action: LockAction, message: string, withUnitName = unchanged) {
  showToast({
    type: 'error',
    position: 'top',
    title: withUnitName(translate(titles[action].error)),
    message,
  });
}
