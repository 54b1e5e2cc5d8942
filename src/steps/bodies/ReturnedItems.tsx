import { useMutation } from '@tanstack/react-query';

import { useAppTranslation } from '@/localisation';
import { Analytics } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import type { Position } from '@/services/position';
import { showErrorToast } from '@/shell/toast';
import { Column } from '@/theme';

import { ICON_COMPONENT_MAP } from '../iconComponentMap';
import { DualButtonGroup } from '../kit/DualButtonGroup';
import { NO_POSITION_MESSAGE, readPositionInTime } from '../location/endRentalLocationCheck';
import type { StepBodyProps } from '../stepFactory.types';

/** The items to put into the locker, with buttons to confirm that they are in it and to open it again. */
export function ReturnedItems({
  step,
  rental,
  unlockMutation,
  systemRequiresGPS,
  askForPermission,
  onConfirm,
}: StepBodyProps) {
  const { t } = useAppTranslation();
  const { phone } = useAuth().user;
  const locatePhone = useMutation({ mutationFn: () => readPositionInTime('BestForNavigation') });

  function confirm() {
    const label = t('endRental.steps.buttons.allItemsReturned');
    void Analytics.trackButtonClick(label, phone, 'endRental', rental.id);
    onConfirm();
  }

  async function openLocker() {
    const hardwareId = rental.hardware?.old_id ?? '';
    void Analytics.trackButtonClick('Open Hardware', phone, 'endRental', rental.id, hardwareId);
    if (!systemRequiresGPS) return unlock();
    if (!(await askForPermission())) return;
    // `mutate` skips these callbacks once the card has unmounted. So the locker stays shut after the rider
    // has confirmed that all items are in it.
    locatePhone.mutate(undefined, {
      onSuccess: unlock,
      onError: () => showErrorToast(NO_POSITION_MESSAGE),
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
          isLoading: locatePhone.isPending || unlockMutation?.isLoading,
          onPress: openLocker,
        }}
      />
    </Column>
  );
}
