import { useMutation } from '@tanstack/react-query';

import { useUnitNamePrefix } from '@/rental/useUnitNamePrefix';
import { Analytics, failureDetails, failureText } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import { useProcedures } from '@/services/procedures';
import type { Rental } from '@/services/records';
import { rentalReports } from '@/services/rental-reports';

import { showLockSuccess, showLockError } from './lockToasts';

export function useServerUnlock(rental: Rental) {
  const { id: rental_id, hardware } = rental;
  const { user } = useAuth();
  const withUnitName = useUnitNamePrefix(rental);
  const hardware_id = hardware?.id;
  const context = { hardware_id, rental_id, user_id: user.metadata.id };

  // Callbacks passed to `mutate` instead would not run after the rider has left the screen.
  const { mutate, isPending } = useMutation(
    useProcedures().unlockHardware.mutationOptions({
      onSuccess() {
        void rentalReports.setLockOpened(rental_id, 'ride');
        void Analytics.track('Hardware Unlocked Remotely', context);
        const details = { ...context, process_type: 'remote', remote_success: true };
        void Analytics.track('Hardware Unlocked Successfully', details);
        showLockSuccess('unlock', withUnitName);
      },
      onError(failure) {
        const error = failure.message ? failureText(failure) : 'Remote unlock failed';
        const step = 'remote_process';
        const details = { rental_id, step, ...failureDetails(error) };
        void Analytics.track('Hardware Unlock Error', {
          ...details,
          action: 'unlock',
          hardware_id,
        });
        void Analytics.track('Hardware Unlock Failed', { ...context, step, error });
        void Analytics.track('Remote Unlock Step Error', details);
        showLockError('unlock', failure.message || error, withUnitName);
      },
    }),
  );

  function unlock() {
    void Analytics.track('Unlock Hardware Tapped', { rental_id, handler: 'remote' });
    mutate({ body: { hardware_id: hardware?.old_id ?? '' } });
  }

  return { unlock, isBusy: isPending };
}
