import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';

import { useAppTranslation } from '@/localisation';
import { failureText } from '@/services/analytics';
import { useProcedures } from '@/services/procedures';
import type { Rental, UserCoupon } from '@/services/records';
import { useSubmit } from '@/shell/components/useSubmit';
import { showErrorToast, showToast } from '@/shell/toast';

import { pendingVouchers } from './pendingVouchers';
import { useVoucherByCode } from './useVoucherByCode';

export type RentalVoucher = ReturnType<typeof useRentalVoucher>;

type Options = {
  /** Gets the refused code and the reason, both for analytics. */
  onRefused?: (code: string, reason: string) => void;
};

/**
 * Applies vouchers to a running rental: a typed code, or one of the rider's own. A new voucher shows at
 * once. If the server refuses it, the previous one returns.
 */
export function useRentalVoucher({ id, system, billing }: Rental, { onRefused }: Options = {}) {
  const { t } = useAppTranslation();
  const findVoucherByCode = useVoucherByCode(system?.id);
  const { mutateAsync: applyMidRental } = useMutation(
    useProcedures().applyCouponMidRental.mutationOptions(),
  );
  const [newVoucher, setNewVoucher] = useState<UserCoupon>();
  const [text, setText] = useState('');
  const [errorText, setErrorText] = useState<string>();

  async function applyVoucher(voucher: UserCoupon) {
    setNewVoucher(voucher);
    try {
      await applyMidRental({ coupon_id: voucher.gid, rental_id: id });
    } catch (error) {
      setNewVoucher(newVoucher);
      throw error;
    }
  }

  const applyCode = (code: string) => findVoucherByCode(code).then(applyVoucher);

  const { submit, isSubmitting } = useSubmit(
    async (chosen: string | UserCoupon, onApplied?: () => void) => {
      const isTyped = typeof chosen === 'string';
      const code = isTyped ? chosen : (chosen.code ?? '');
      const position = isTyped ? 'bottom' : undefined;
      if (!isTyped) setText(code);
      try {
        const applying = isTyped ? applyCode(code) : applyVoucher(chosen);
        pendingVouchers.set(id, applying);
        await applying;
      } catch (error) {
        onRefused?.(code, failureText(error));
        setErrorText((error as Error).message || t('rental.errorAddingVoucher'));
        showErrorToast(error, t('endRental.toast.error.applyingVoucher'), position);
        return;
      }
      setErrorText(undefined);
      showToast({
        type: 'success',
        position,
        title: t('endRental.toast.success.voucherApplied'),
        message: t('endRental.toast.success.voucherAppliedDesc'),
      });
      onApplied?.();
    },
  );

  return {
    // A rental without a voucher may still have a `coupon` record, but an empty one.
    voucher: newVoucher ?? (billing?.coupon?.id ? billing.coupon : undefined),
    text,
    setText,
    error: errorText,
    isChecking: isSubmitting,
    /** Applies a typed code, or one of the rider's own vouchers. */
    apply: (chosen: string | UserCoupon, onApplied?: () => void) => void submit(chosen, onApplied),
  };
}
