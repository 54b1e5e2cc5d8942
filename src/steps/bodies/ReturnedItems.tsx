import { useMutation } from '@tanstack/react-query';

import { useAppTranslation } from '@/localisation';
import { Analytics } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import type { Position } from '@/services/position';
import { showErrorToast } from '@/shell/toast';
import { Column } from '@/theme';

import { ICON_COMPONENT_MAP } from '../iconComponentMap';
import { DualButtonGroup } from '../kit/DualButtonGroup';
import { NO_POSITION, readInTime } from '../location/endRentalLocationCheck';
import type { StepBodyProps } from './stepBody.types';

/** The things to put into the locker, and a way to open it once more. */
export function ReturnedItems({
  step,
  rental,
  unlockMutation,
  systemRequiresGPS,
  ensurePermission,
  onConfirm,
}: StepBodyProps) {
  const { t } = useAppTranslation();
  const { phone } = useAuth().user;
  const locating = useMutation({ mutationFn: () => readInTime('BestForNavigation') });
  const rentalId = rental.id ?? '';

  function confirm() {
    const label = t('endRental.steps.buttons.allItemsReturned');
    void Analytics.trackButtonClick(label, phone, 'endRental', rentalId);
    onConfirm();
  }

  async function openLocker() {
    const hardwareId = rental.hardware?.old_id ?? '';
    void Analytics.trackButtonClick('Open Hardware', phone, 'endRental', rentalId, hardwareId);
    if (!systemRequiresGPS) return unlock();
    if (!(await ensurePermission())) return;
    // Neither is called once the rider has gone on: everything is back in the locker by then.
    locating.mutate(undefined, {
      onSuccess: unlock,
      onError: () => showErrorToast(NO_POSITION),
    });
  }

  function unlock(position?: Position) {
    unlockMutation?.mutate({
      rental_id: rental.old_id ?? '',
      body: { latitude: position?.latitude, longitude: position?.longitude },
    });
  }

  return (
    <Column gap={16}>
      <Column gap={12}>
        {step.props?.items?.map(({ id, icon }) => {
          const ItemIcon = ICON_COMPONENT_MAP[icon];
          return <ItemIcon key={id} />;
        })}
      </Column>
      <DualButtonGroup
        buttonHeight={55}
        buttonSpacing={12}
        primaryButton={{
          text: t('endRental.steps.buttons.allItemsReturned'),
          onPress: confirm,
        }}
        secondaryButton={{
          text: t('endRental.steps.buttons.openLocker'),
          isLoading: locating.isPending || unlockMutation?.isLoading,
          onPress: openLocker,
        }}
      />
    </Column>
  );
}
