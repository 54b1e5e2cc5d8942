import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';

import { useAppTranslation } from '@/localisation';
import { Analytics, failureText } from '@/services/analytics';
import { useProcedures } from '@/services/procedures';
import type { Rental } from '@/services/records';
import { showErrorToast, showToast } from '@/shell/toast';
import type { StepVoucher } from '@/steps';

/** A voucher for the rental, typed in or chosen from those that the rider holds. */
export function useReturnVoucher(rental: Rental | undefined): StepVoucher {
  const { t } = useAppTranslation();
  const procedures = useProcedures();
  const [voucher, setVoucher] = useState('');
  const [voucherCodeApplied, setVoucherCodeApplied] = useState('');
  const [voucherError, setVoucherError] = useState<string>();
  const addVoucher = useMutation(procedures.applyUserCoupon.mutationOptions());
  const useVoucher = useMutation(procedures.applyCouponMidRental.mutationOptions());

  async function settle(code: string, position: 'top' | 'bottom', answer: Promise<unknown>) {
    try {
      await answer;
    } catch (error) {
      void Analytics.trackVoucherError(code, failureText(error), rental?.id);
      setVoucherError(failureText(error));
      showErrorToast(error, t('endRental.toast.error.applyingVoucher'));
      return false;
    }
    setVoucherError(undefined);
    setVoucherCodeApplied(code);
    showToast({
      type: 'success',
      position,
      title: t('endRental.toast.success.voucherApplied'),
      message: t('endRental.toast.success.voucherAppliedDesc'),
    });
    return true;
  }

  return {
    voucher,
    setVoucher,
    voucherError,
    voucherCodeApplied,
    applyVoucher(couponCode) {
      const body = { couponCode, system_gid: rental?.system?.id ?? '' };
      return settle(couponCode, 'bottom', addVoucher.mutateAsync({ body }));
    },
    midRentalCoupon(coupon_id, code) {
      const applied = useVoucher.mutateAsync({ coupon_id, rental_id: rental?.id ?? '' });
      return settle(code, 'top', applied);
    },
  };
}
