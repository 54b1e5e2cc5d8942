import { useState } from 'react';

import type { StartRentalStepConfig } from '@/catalogue/startRental.types';
import { getVoucherDescription } from '@/services/format';
import type { UserCoupon } from '@/services/records';
import { RentalStep } from '@/steps/cards/RentalStep';
import { VoucherInputComponent } from '@/steps/kit';

type VoucherStepProps = Pick<StartRentalStepConfig['props'], 'notchPosition'> & {
  /** The system's gid. */
  system_id: string | undefined;
  voucher: UserCoupon | undefined;
  handleApplyVoucher: (code: string) => void;
  /** Gets nothing when the rider drops the voucher. */
  handleExistingVoucher: (voucher: UserCoupon | undefined) => void;
};

/** The voucher of the rental: one of the rider's own, or one to type. */
export function VoucherStep({
  notchPosition,
  system_id,
  voucher,
  handleApplyVoucher,
  handleExistingVoucher,
}: VoucherStepProps) {
  const [isOpen, setOpen] = useState(false);
  const [typed, setTyped] = useState('');

  return (
    <RentalStep
      title={voucher?.code || 'Add voucher'}
      subtitle={voucher && getVoucherDescription(voucher)}
      type="voucher"
      expanded={isOpen}
      completed={!!voucher}
      onPress={() => setOpen(!isOpen)}
      notchPosition={notchPosition}
    >
      <VoucherInputComponent
        system_id={system_id}
        value={typed}
        onChangeText={setTyped}
        onApply={handleApplyVoucher}
        appliedCoupon={voucher?.code}
        handleExistingVoucher={chosen => {
          handleExistingVoucher(chosen.gid ? (chosen as UserCoupon) : undefined);
          setOpen(false);
        }}
      />
    </RentalStep>
  );
}
