import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { useAppTranslation } from '@/localisation';
import { getVoucherDescription } from '@/services/format';
import { useProcedures } from '@/services/procedures';
import type { Rental, UserCoupon } from '@/services/records';
import { showErrorToast, showToast } from '@/shell/toast';

/**
 * The voucher of a running rental. It shows as picked at once; if the server refuses, the one from
 * before is back.
 */
export function useRideVoucher({ id: rental_id, system, billing }: Rental) {
  const { t } = useAppTranslation();
  const procedures = useProcedures();
  const cache = useQueryClient();
  const addVoucher = useMutation(procedures.applyUserCoupon.mutationOptions());
  const applyVoucher = useMutation(procedures.applyCouponMidRental.mutationOptions());
  const heldVouchers = procedures.userCoupons.queryOptions();
  const [picked, setPicked] = useState<UserCoupon>();
  const [text, setText] = useState('');
  const [error, setError] = useState<string>();
  const isBusy = addVoucher.isPending || applyVoucher.isPending;

  async function use(voucher: UserCoupon) {
    const before = picked;
    setPicked(voucher);
    try {
      await applyVoucher.mutateAsync({ coupon_id: voucher.gid, rental_id });
    } catch (failure) {
      setPicked(before);
      throw failure;
    }
    setError(undefined);
  }

  async function tell(position: 'top' | 'bottom', work: () => Promise<void>) {
    if (isBusy) return;
    try {
      await work();
    } catch (failure) {
      const { message } = failure as Error;
      setError(message || t('rental.errorAddingVoucher'));
      showErrorToast(failure, t('endRental.toast.error.applyingVoucher'));
      return;
    }
    showToast({
      type: 'success',
      position,
      title: t('endRental.toast.success.voucherApplied'),
      message: t('endRental.toast.success.voucherAppliedDesc'),
    });
  }

  const shown = picked ?? billing?.coupon;

  return {
    code: shown?.code ?? undefined,
    description: shown ? getVoucherDescription(shown) : undefined,
    text,
    setText,
    error,

    pick: (voucher: UserCoupon) => {
      setText(voucher.code ?? '');
      return tell('top', () => use(voucher));
    },

    /** The server adds a typed voucher to the rider's own; then it is picked like any of them. */
    apply: (typed: string) =>
      tell('bottom', async () => {
        const couponCode = typed.trim();
        const isTyped = ({ code }: UserCoupon) => code?.toLowerCase() === couponCode.toLowerCase();
        // One that is held already, perhaps since a try that got no further, cannot be added again.
        let voucher = cache.getQueryData(heldVouchers.queryKey)?.find(isTyped);
        if (!voucher) {
          await addVoucher.mutateAsync({ body: { couponCode, system_gid: system?.id ?? '' } });
          // A list that was asked for before lacks it.
          await cache.cancelQueries({ queryKey: heldVouchers.queryKey });
          voucher = (await cache.fetchQuery({ ...heldVouchers, staleTime: 0 }))?.find(isTyped);
        }
        if (!voucher) throw new Error(t('unabletoapplycode'));
        await use(voucher);
      }),
  };
}
