import { useMutation, useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { useAppTranslation } from '@/localisation';
import { useProcedures } from '@/services/procedures';
import type { RentalSystem, UserCoupon } from '@/services/records';
import { useSubmit } from '@/shell/components/useSubmit';
import { showErrorToast, showToast } from '@/shell/toast';

export type VoucherChoice = ReturnType<typeof useVoucher>;

/** The voucher of the rental: what the rider picks, else a link's, else that of the last rental. */
export function useVoucher({ gid = '', last_coupon_id }: RentalSystem, linkedGid?: string) {
  const { t, tc } = useAppTranslation();
  const procedures = useProcedures();
  const { data: vouchers, refetch } = useQuery(procedures.userCoupons.queryOptions());
  const applyUserCoupon = useMutation(procedures.applyUserCoupon.mutationOptions());
  /** Null: the rider wants none. */
  const [picked, setPicked] = useState<UserCoupon | null>();

  const byGid = (wanted: string | null | undefined) =>
    vouchers?.find(voucher => !!wanted && voucher.gid === wanted);

  /** The server adds a typed voucher to the rider's own; then it is picked like any of them. */
  const { submit: apply } = useSubmit(async (typed: string) => {
    const couponCode = typed.trim();
    try {
      await applyUserCoupon.mutateAsync({ body: { couponCode, system_gid: gid ?? '' } });
      const { data } = await refetch({ throwOnError: true });
      const added = data?.find(({ code }) => code?.toLowerCase() === couponCode.toLowerCase());
      if (!added) throw new Error(t('unabletoapplycode'));
      setPicked(added);
    } catch (error) {
      showErrorToast(error, tc('rental.toast.error.applyingVoucher'));
      return;
    }
    showToast({
      type: 'success',
      position: 'bottom',
      title: tc('rental.toast.success.voucherApplied'),
      message: tc('rental.toast.success.voucherAppliedDesc'),
    });
  });

  return {
    voucher:
      picked === undefined ? (byGid(linkedGid) ?? byGid(last_coupon_id)) : (picked ?? undefined),
    pick: (voucher: UserCoupon | undefined) => setPicked(voucher ?? null),
    apply,
  };
}
