import { useMutation } from '@tanstack/react-query';
import { useNavigation } from 'expo-router';

import { Analytics, failureDetails } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import { unitName } from '@/services/format';
import { useProcedures } from '@/services/procedures';
import type { Rental } from '@/services/records';

import { tellDone, tellFailed } from './lockToasts';

/** Asks the server to open the unit. */
export function useServerUnlock({ id: rental_id, hardware }: Rental) {
  const { user } = useAuth();
  const unlockHardware = useMutation(useProcedures().unlockHardware.mutationOptions());
  const hardware_id = hardware?.id;
  const navigation = useNavigation();
  const unitElsewhere = () =>
    navigation.isFocused()
      ? undefined
      : unitName(hardware?.hardware_product_name, hardware?.number);
  const run = { hardware_id, rental_id, user_id: user.metadata.id };

  function unlock() {
    void Analytics.track('Unlock Hardware Tapped', { rental_id, handler: 'remote' });
    unlockHardware.mutate(
      { body: { hardware_id: hardware?.old_id ?? '' } },
      {
        onSuccess() {
          void Analytics.track('Hardware Unlocked Remotely', run);
          const details = { ...run, process_type: 'remote', remote_success: true };
          void Analytics.track('Hardware Unlocked Successfully', details);
          tellDone('unlock', unitElsewhere());
        },
        onError({ message }) {
          const error = message || 'Remote unlock failed';
          const step = 'remote_process';
          const details = { rental_id, step, ...failureDetails(error) };
          void Analytics.track('Hardware Unlock Error', {
            ...details,
            action: 'unlock',
            hardware_id,
          });
          void Analytics.track('Hardware Unlock Failed', { ...run, step, error });
          void Analytics.track('Remote Unlock Step Error', details);
          tellFailed('unlock', error, unitElsewhere());
        },
      },
    );
  }

  return { unlock, isBusy: unlockHardware.isPending };
}
