import type { UserCoupon } from '@/services/records';

import type { RentalVoucher } from '../kit/useRentalVoucher';
import { VoucherInputComponent } from '../kit/VoucherInputComponent';
import type { EndRentalStepFactoryProps } from '../stepFactory.types';

/** Applies a voucher to the running rental. The step is done once the server has accepted it. */
export function StepVoucherInput({
  step,
  rental,
  voucher,
  onStepComplete,
}: EndRentalStepFactoryProps & { voucher: RentalVoucher }) {
  const complete = () => onStepComplete(step.id, true);

  function applyOwnVoucher(own: Partial<UserCoupon>) {
    if (own.gid && own.code) voucher.applyOwnVoucher({ ...own, gid: own.gid }, complete);
  }

  return (
    <VoucherInputComponent
      system_id={rental.system?.id}
      currency={rental.billing?.currency}
      value={voucher.typedCode}
      onChangeText={voucher.setTypedCode}
      error={voucher.error}
      isChecking={voucher.isChecking}
      appliedCoupon={voucher.appliedVoucher?.code}
      onApply={code => voucher.applyTypedCode(code, complete)}
      handleExistingVoucher={applyOwnVoucher}
    />
  );
}
