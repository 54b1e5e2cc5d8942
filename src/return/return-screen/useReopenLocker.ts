import { useMutation } from '@tanstack/react-query';

import { useAppTranslation } from '@/localisation';
import { useUnitNamePrefix } from '@/rental/useUnitNamePrefix';
import { Analytics, failureText } from '@/services/analytics';
import { useProcedures } from '@/services/procedures';
import type { Rental } from '@/services/records';
import { showErrorToast, showToast } from '@/shell/toast';
import type { UnlockMutation } from '@/steps';

/** Opens the unit's locker during the return, so that the rider can put everything back. */
export function useReopenLocker(rental: Rental): UnlockMutation {
  const { tc } = useAppTranslation();
  const { id, hardware_product_name } = rental.hardware ?? {};
  const product = hardware_product_name ?? '';
  const withUnitName = useUnitNamePrefix(rental);

  const { mutate, isPending } = useMutation(
    useProcedures().unlockOldHardware.mutationOptions({
      onSuccess() {
        if (id) void Analytics.trackHardwareUnlocked(id, product, rental.id);
        showToast({ type: 'success', title: withUnitName(tc('rental.toast.success.unlocked')) });
      },
      onError(error) {
        if (id) void Analytics.trackUnlockError(id, product, rental.id, failureText(error));
        showErrorToast(error, withUnitName(tc('rental.toast.error.unlocking')));
      },
    }),
  );
  return { mutate, isLoading: isPending };
}
