import { useState } from 'react';

import { useAppTranslation } from '@/localisation';
import type { Rental, UserCoupon } from '@/services/records';
import { RentalStep } from '@/steps';
import { VoucherInputComponent } from '@/steps/kit/VoucherInputComponent';

import { useRideVoucher } from './useRideVoucher';

type VoucherCardProps = { rental: Rental; onExpand?: () => void };

export function VoucherCard({ rental, onExpand }: VoucherCardProps) {
  const { t } = useAppTranslation();
  const voucher = useRideVoucher(rental);
  const [isOpen, setOpen] = useState(false);

  function toggle() {
    if (!isOpen) onExpand?.();
    setOpen(!isOpen);
  }

  function pick(held: Partial<UserCoupon>) {
    // Without a code it is the voucher that is applied already.
    if (!held.gid || !held.code) return;
    setOpen(false);
    void voucher.pick({ ...held, gid: held.gid });
  }

  return (
    <RentalStep
      type="voucher"
      title={voucher.code ?? t('rental.addVoucher')}
      subtitle={voucher.description}
      completed={Boolean(voucher.code)}
      expanded={isOpen}
      actionable
      disableStepColorBorder
      notchPosition={{ vertical: 'bottom', horizontal: 'left', offset: 30 }}
      onPress={toggle}
    >
      <VoucherInputComponent
        system_id={rental.system?.id}
        value={voucher.text}
        onChangeText={voucher.setText}
        appliedCoupon={voucher.code}
        error={voucher.error}
        onApply={code => void voucher.apply(code)}
        handleExistingVoucher={pick}
      />
    </RentalStep>
  );
}
