import { useQuery } from '@tanstack/react-query';
import { useNavigation } from 'expo-router';
import { useState } from 'react';

import { useAppTranslation } from '@/localisation';
import { useProcedures } from '@/services/procedures';
import type { RentalSystem, UserCoupon } from '@/services/records';
import { withServerTimeout } from '@/services/withTimeout';
import { useSubmit } from '@/shell/components/useSubmit';
import { showToast } from '@/shell/toast';
import { useClaimVoucher } from '@/steps/kit/useClaimVoucher';

/** "Rent" waits while a typed voucher is checked. After this time the check counts as failed. */
const LONGEST_CHECK_MS = 20_000;

export type VoucherChoice = ReturnType<typeof useVoucherChoice>;

/** The voucher of the rental: the rider's pick, else a link's, else that of the last rental. */
export function useVoucherChoice({ gid, last_coupon_id }: RentalSystem, linkedVoucherId?: string) {
  const { tc } = useAppTranslation();
  const navigation = useNavigation();
  const ownVouchers = useQuery(useProcedures().userCoupons.queryOptions());
  const claimVoucher = useClaimVoucher(gid);
  /** Undefined until the rider has picked a voucher, or has removed the default one. */
  const [pick, setPick] = useState<{ voucher: UserCoupon | undefined }>();
  const [codeError, setCodeError] = useState<unknown>();

  const { submit, isSubmitting } = useSubmit(async (code: string) => {
    setCodeError(undefined);
    try {
      setPick({ voucher: await withServerTimeout(claimVoucher(code), LONGEST_CHECK_MS) });
    } catch (error) {
      setCodeError(error);
      return;
    }
    if (!navigation.isFocused()) return;
    showToast({
      type: 'success',
      position: 'bottom',
      title: tc('rental.toast.success.voucherApplied'),
      message: tc('rental.toast.success.voucherAppliedDesc'),
    });
  });

  const defaultIds = [linkedVoucherId, last_coupon_id].filter(Boolean);
  const defaultVoucher = defaultIds
    .map(id => ownVouchers.data?.find(({ gid: ownId }) => ownId === id))
    .find(Boolean);
  const needsOwnVouchers = !pick && defaultIds.length > 0;
  const defaultError =
    needsOwnVouchers && ownVouchers.isLoadingError ? ownVouchers.error : undefined;

  return {
    voucher: pick ? pick.voucher : defaultVoucher,
    pickVoucher: (voucher: UserCoupon | undefined) => setPick({ voucher }),
    applyCode: (code: string) => void submit(code),
    isChecking: isSubmitting,
    /** Why a typed voucher was refused, or the default one could not be loaded. */
    failure: codeError ?? defaultError,
    /** False while `voucher` may still change by itself. */
    isSettled: !isSubmitting && !(needsOwnVouchers && ownVouchers.isPending),
  };
}
