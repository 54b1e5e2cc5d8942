import { useState } from 'react';

import type { StartRentalStepConfig } from '@/catalogue/startRental.types';
import { getVoucherDescription } from '@/services/format';
import type { UserCoupon } from '@/services/records';
import { RentalStep } from '@/steps/cards/RentalStep';
import { VoucherInputComponent } from '@/steps/kit';

import type { VoucherChoice } from '../choices/useVoucherChoice';

type VoucherStepProps = Pick<StartRentalStepConfig['props'], 'notchPosition'> & {
  /** The system's gid. */
  system_id: string | undefined;
  voucherChoice: VoucherChoice;
};

/** The voucher of the rental: the rider picks one from a list or types its code. */
export function VoucherStep({ notchPosition, system_id, voucherChoice }: VoucherStepProps) {
  const [isOpen, setOpen] = useState(false);
  const [typed, setTyped] = useState('');
  const { voucher, pickVoucher, applyCode, isChecking } = voucherChoice;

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
        onApply={applyCode}
        isChecking={isChecking}
        appliedCoupon={voucher?.code}
        handleExistingVoucher={chosen => {
          // An empty voucher means that the rider has removed the applied one.
          pickVoucher(chosen.gid ? (chosen as UserCoupon) : undefined);
          setOpen(false);
        }}
      />
    </RentalStep>
  );
}
