import { useQuery } from '@tanstack/react-query';
import { useNavigation } from 'expo-router';
import { useState } from 'react';

import { useAppTranslation } from '@/localisation';
import { serverInTime } from '@/services/inTime';
import { useProcedures } from '@/services/procedures';
import type { RentalSystem, UserCoupon } from '@/services/records';
import { useSubmit } from '@/shell/components/useSubmit';
import { showToast } from '@/shell/toast';
import { useTypedVoucher } from '@/steps/kit/useTypedVoucher';

/** "Rent" waits for the check, too. After that long the rider is told instead. */
const LONGEST_CHECK_MS = 20_000;

export type VoucherChoice = ReturnType<typeof useVoucher>;

/** The voucher of the rental: what the rider picks, else a link's, else that of the last rental. */
export function useVoucher({ gid, last_coupon_id }: RentalSystem, linkedGid?: string) {
  const { tc } = useAppTranslation();
  const navigation = useNavigation();
  const own = useQuery(useProcedures().userCoupons.queryOptions());
  const findTyped = useTypedVoucher(gid);
  /** Null: the rider wants none. */
  const [picked, setPicked] = useState<UserCoupon | null>();
  const [refusal, setRefusal] = useState<unknown>();

  const { submit, isSubmitting } = useSubmit(async (typed: string) => {
    setRefusal(undefined);
    try {
      setPicked(await serverInTime(findTyped(typed), LONGEST_CHECK_MS));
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

  const usualGids = picked === undefined ? [linkedGid, last_coupon_id].filter(Boolean) : [];
  const byGid = (wanted: string | null | undefined) =>
    own.data?.find(voucher => voucher.gid === wanted);

  return {
    voucher: picked ?? usualGids.map(byGid).find(Boolean),
    pick: (voucher: UserCoupon | undefined) => setPicked(voucher ?? null),
    apply: (typed: string) => void submit(typed),
    isChecking: isSubmitting,
    /** Why the rider lacks a voucher that they count on. */
    failure: refusal ?? (usualGids.length && own.isLoadingError ? own.error : undefined),
    /** Whether `voucher` is what the rental will have. */
    isKnown: !isSubmitting && (!usualGids.length || !own.isPending),
  };
}
