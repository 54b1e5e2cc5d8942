import { useQuery } from '@tanstack/react-query';
import { useNavigation } from 'expo-router';
import { useState } from 'react';

import { useAppTranslation } from '@/localisation';
import { serverInTime } from '@/services/inTime';
import { useProcedures } from '@/services/procedures';
import type { RentalSystem, UserCoupon } from '@/services/records';
import { useSubmit } from '@/shell/components/useSubmit';
import { showErrorToast, showToast } from '@/shell/toast';
import { useTypedVoucher } from '@/steps/kit/useTypedVoucher';

/** "Rent" waits for the check, too. After that long the rider is told instead. */
const LONGEST_CHECK_MS = 20_000;

export type VoucherChoice = ReturnType<typeof useVoucher>;

/** The voucher of the rental: what the rider picks, else a link's, else that of the last rental. */
export function useVoucher({ gid, last_coupon_id }: RentalSystem, linkedGid?: string) {
  const { tc } = useAppTranslation();
  const navigation = useNavigation();
  const { data, isLoading } = useQuery(useProcedures().userCoupons.queryOptions());
  const findTyped = useTypedVoucher(gid);
  /** Null: the rider wants none. */
  const [picked, setPicked] = useState<UserCoupon | null>();
  const [refusal, setRefusal] = useState<unknown>();

  const { submit, isSubmitting } = useSubmit(async (typed: string) => {
    setRefusal(undefined);
    try {
      setPicked(await serverInTime(findTyped(typed), LONGEST_CHECK_MS));
    } catch (error) {
      // On another screen nobody asks any more.
      if (!navigation.isFocused()) return;
      setRefusal(error);
      showErrorToast(error, tc('rental.toast.error.applyingVoucher'));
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

  const usualGids = [linkedGid, last_coupon_id].filter(Boolean);
  const byGid = (wanted: string | null | undefined) =>
    data?.find(voucher => voucher.gid === wanted);

  return {
    voucher: picked === undefined ? usualGids.map(byGid).find(Boolean) : (picked ?? undefined),
    pick: (voucher: UserCoupon | undefined) => setPicked(voucher ?? null),
    apply: (typed: string) => void submit(typed),
    isChecking: isSubmitting,
    /** Why the typed code was refused. */
    refusal,
    /** Whether `voucher` is what the rental will have. A list that fails counts as empty. */
    isKnown: !isSubmitting && (picked !== undefined || !usualGids.length || !isLoading),
  };
}
