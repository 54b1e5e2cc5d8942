import { Analytics } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import type { Rental } from '@/services/records';

import { DualButtonGroup } from '../kit/DualButtonGroup';

type StepConfirmButtonProps = {
  label: string;
  rental: Rental;
  onPress: () => void;
  marginTop?: number;
};

export function StepConfirmButton({ label, rental, onPress, marginTop }: StepConfirmButtonProps) {
  const { phone } = useAuth().user;

  function confirm() {
    const { id, hardware } = rental;
    void Analytics.trackButtonClick(label, phone, 'endRental', id, hardware?.old_id ?? '');
    onPress();
  }

  return (
    <DualButtonGroup
      onlyPrimaryButton
      buttonHeight={55}
      containerStyle={{ marginTop }}
      primaryButton={{ text: label, onPress: confirm }}
    />
  );
}
