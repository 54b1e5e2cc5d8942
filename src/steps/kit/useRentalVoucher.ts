import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';

import { useAppTranslation } from '@/localisation';
import { failureText } from '@/services/analytics';
import { useProcedures } from '@/services/procedures';
import type { Rental, UserCoupon } from '@/services/records';
import { useSubmit } from '@/shell/components/useSubmit';
import { showErrorToast, showToast } from '@/shell/toast';

import { useClaimVoucher } from './useClaimVoucher';
import { voucherRequests } from './voucherRequests';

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
  const claimVoucher = useClaimVoucher(system?.id);
  const { mutateAsync: applyMidRental } = useMutation(
    useProcedures().applyCouponMidRental.mutationOptions(),
  );
  const [newVoucher, setNewVoucher] = useState<UserCoupon>();
  const [typedCode, setTypedCode] = useState('');
  const [error, setError] = useState<string>();

  async function applyVoucher(voucher: UserCoupon) {
    const previousVoucher = newVoucher;
    setNewVoucher(voucher);
    try {
      await applyMidRental({ coupon_id: voucher.gid, rental_id: id });
    } catch (refusal) {
      setNewVoucher(previousVoucher);
      throw refusal;
    }
  }

  const { submit, isSubmitting } = useSubmit(
    async (
      code: string,
      apply: () => Promise<void>,
      onApplied?: () => void,
      toastPosition?: 'bottom',
    ) => {
      setTypedCode(code);
      try {
        const applying = apply();
        // The end of the rental waits for this request.
        voucherRequests.set(id, applying);
        await applying;
      } catch (refusal) {
        onRefused?.(code, failureText(refusal));
        setError((refusal as Error).message || t('rental.errorAddingVoucher'));
        showErrorToast(refusal, t('endRental.toast.error.applyingVoucher'), toastPosition);
        return;
      }
      setError(undefined);
      showToast({
        type: 'success',
        position: toastPosition,
        title: t('endRental.toast.success.voucherApplied'),
        message: t('endRental.toast.success.voucherAppliedDesc'),
      });
      onApplied?.();
    },
  );

  return {
    // A rental without a voucher may still have a `coupon` record, but an empty one.
    appliedVoucher: newVoucher ?? (billing?.coupon?.id ? billing.coupon : undefined),
    typedCode,
    setTypedCode,
    error,
    isChecking: isSubmitting,
    applyTypedCode(code: string, onApplied?: () => void) {
      void submit(code, () => claimVoucher(code).then(applyVoucher), onApplied, 'bottom');
    },
    applyOwnVoucher(voucher: UserCoupon, onApplied?: () => void) {
      void submit(voucher.code ?? '', () => applyVoucher(voucher), onApplied);
    },
  };
}
