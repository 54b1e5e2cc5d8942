import type { UserCoupon } from '@/services/records';

import { VoucherInputComponent } from '../kit/VoucherInputComponent';
import type { EndRentalStepFactoryProps, StepVoucher } from '../stepFactory.types';

/** Adds a voucher to the running rental. The step is done once the server has taken it. */
export function StepVoucherInput({
  step,
  rental,
  voucher,
  onStepComplete,
}: EndRentalStepFactoryProps & { voucher: StepVoucher }) {
  async function complete(isTaken: Promise<boolean>) {
    if (await isTaken) onStepComplete(step.id, true);
  }

  function chooseHeld({ gid, code }: Partial<UserCoupon>) {
    if (!gid || !code) return;
    voucher.setVoucher(code);
    void complete(voucher.midRentalCoupon(gid, code));
  }

  return (
    <VoucherInputComponent
      system_id={rental.system?.id}
      value={voucher.voucher}
      onChangeText={voucher.setVoucher}
      error={voucher.voucherError}
      appliedCoupon={rental.billing?.coupon?.code || voucher.voucherCodeApplied}
      onApply={code => void complete(voucher.applyVoucher(code))}
      handleExistingVoucher={chooseHeld}
    />
  );
}
