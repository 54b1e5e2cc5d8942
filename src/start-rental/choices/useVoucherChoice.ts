import { useQuery } from '@tanstack/react-query';
import { useNavigation } from 'expo-router';
import { useState } from 'react';

import { useAppTranslation } from '@/localisation';
import { useProcedures } from '@/services/procedures';
import type { RentalSystem, UserCoupon } from '@/services/records';
import { withServerTimeout } from '@/services/withTimeout';
import { useSubmit } from '@/shell/components/useSubmit';
import { showToast } from '@/shell/toast';
import { useVoucherByCode } from '@/steps/kit/useVoucherByCode';

/** "Rent" waits while a typed voucher is checked. After this time the check counts as failed. */
const LONGEST_CHECK_MS = 20_000;

export type VoucherChoice = ReturnType<typeof useVoucherChoice>;

/** The voucher of the rental: the rider's pick, else a link's, else that of the last rental. */
export function useVoucherChoice({ gid, last_coupon_id }: RentalSystem, linkedVoucherId?: string) {
  const { tc } = useAppTranslation();
  const navigation = useNavigation();
  const ownVouchers = useQuery(useProcedures().userCoupons.queryOptions());
  const findVoucherByCode = useVoucherByCode(gid);
  /** Null if the rider wants no voucher, undefined until the rider has chosen. */
  const [picked, setPicked] = useState<UserCoupon | null>();
  const [refusal, setRefusal] = useState<unknown>();

  const { submit, isSubmitting } = useSubmit(async (code: string) => {
    setRefusal(undefined);
    try {
      setPicked(await withServerTimeout(findVoucherByCode(code), LONGEST_CHECK_MS));
    } catch (reason) {
      setRefusal(reason);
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
  const usesDefault = picked === undefined && defaultIds.length > 0;
  const findOwnVoucher = (id: string | null | undefined) =>
    ownVouchers.data?.find(voucher => voucher.gid === id);
  const defaultFailure = usesDefault && ownVouchers.isLoadingError ? ownVouchers.error : undefined;

  return {
    voucher: usesDefault ? defaultIds.map(findOwnVoucher).find(Boolean) : (picked ?? undefined),
    pickVoucher: (voucher: UserCoupon | undefined) => setPicked(voucher ?? null),
    applyCode: (code: string) => void submit(code),
    isChecking: isSubmitting,
    /** Why a typed voucher was refused, or the default one could not be loaded. */
    failure: refusal ?? defaultFailure,
    /** False while `voucher` may still change by itself. */
    isSettled: !isSubmitting && !(usesDefault && ownVouchers.isPending),
  };
}
