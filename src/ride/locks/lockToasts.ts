import { translate } from '@/localisation';
import { rentalReports } from '@/services/rental-reports';
import { showToast } from '@/shell/toast';

export type LockAction = 'unlock' | 'lock';

export function tellDone(action: LockAction, rentalId: string) {
  // It may be the lock that did not open at the start.
  if (action === 'unlock') void rentalReports.setLockOpened(rentalId, 'ride');
  showToast({
    type: 'success',
    position: 'top',
    title: translate(
      action === 'unlock'
        ? 'rental.toast.success.hardwareUnlocked'
        : 'rental.toast.success.hardwareLocked',
    ),
    message: translate('rental.toast.success.continueWithRental'),
  });
}

export function tellFailed(action: LockAction, message: string) {
  showToast({
    type: 'error',
    position: 'top',
    title: translate(
      action === 'unlock' ? 'rental.toast.error.unlocking' : 'rental.toast.error.locking',
    ),
    message,
  });
}
