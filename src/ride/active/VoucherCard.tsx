import { useState } from 'react';

import { useAppTranslation } from '@/localisation';
import { getVoucherDescription } from '@/services/format';
import type { Rental, UserCoupon } from '@/services/records';
import { RentalStep } from '@/steps';
import { useRentalVoucher } from '@/steps/kit/useRentalVoucher';
import { VoucherInputComponent } from '@/steps/kit/VoucherInputComponent';
import { brand } from '@/theme/brand';

type VoucherCardProps = { rental: Rental; onExpand?: () => void };

export function VoucherCard({ rental, onExpand }: VoucherCardProps) {
  const { t } = useAppTranslation();
  const { appliedVoucher: voucher, ...input } = useRentalVoucher(rental);
  const [isOpen, setOpen] = useState(false);
  const currency = rental.billing?.currency;

  function toggle() {
    if (!isOpen) onExpand?.();
    setOpen(!isOpen);
  }

  function applyExisting(coupon: Partial<UserCoupon>) {
    // A voucher without a code is the one that the rental already has.
    if (!coupon.gid || !coupon.code) return;
    setOpen(false);
    input.applyOwnVoucher({ ...coupon, gid: coupon.gid });
  }

  return (
    <RentalStep
      type="voucher"
      title={voucher?.code ?? t('rental.addVoucher')}
      subtitle={voucher && getVoucherDescription(voucher, currency)}
      completed={Boolean(voucher)}
      expanded={isOpen}
      actionable
      disableStepColorBorder
      notchPosition={{ vertical: 'bottom', horizontal: 'left', offset: 30 }}
      notchColor={isOpen ? brand.openedCard : undefined}
      onPress={toggle}
    >
      <VoucherInputComponent
        system_id={rental.system?.id}
        currency={currency}
        value={input.typedCode}
        onChangeText={input.setTypedCode}
        error={input.error}
        isChecking={input.isChecking}
        appliedCoupon={voucher?.code}
        onApply={code => input.applyTypedCode(code)}
        handleExistingVoucher={applyExisting}
      />
    </RentalStep>
  );
}
