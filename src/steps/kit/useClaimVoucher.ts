import { useMutation, useQueryClient } from '@tanstack/react-query';

import { useAppTranslation } from '@/localisation';
import { plainDigits } from '@/localisation/plainDigits';
import { useProcedures } from '@/services/procedures';
import type { UserCoupon } from '@/services/records';

/**
 * Returns a function that finds the rider's voucher with a typed code. If the rider does not have it
 * yet, the server adds it to their vouchers.
 */
export function useClaimVoucher(systemGid: string | null | undefined) {
  const { t } = useAppTranslation();
  const procedures = useProcedures();
  const cache = useQueryClient();
  const addVoucher = useMutation(procedures.applyUserCoupon.mutationOptions());
  const ownVouchers = procedures.userCoupons.queryOptions();

  return async (typedCode: string) => {
    const couponCode = plainDigits(typedCode).trim();
    const findVoucherIn = (vouchers: readonly UserCoupon[] | null | undefined) =>
      vouchers?.find(
        ({ code, system_gid }) =>
          code?.toLowerCase() === couponCode.toLowerCase() &&
          (!system_gid || system_gid === systemGid),
      );

    const cached = findVoucherIn(cache.getQueryData(ownVouchers.queryKey));
    if (cached) return cached;

    const body = { couponCode, system_gid: systemGid ?? '' };
    let refusal: unknown;
    try {
      await addVoucher.mutateAsync({ body });
    } catch (error) {
      refusal = error;
    }
    // Look for the voucher even after a refusal: the server also refuses one that was added before.
    // Cancel requests that are under way first, since their answers may lack the new voucher.
    await cache.cancelQueries({ queryKey: ownVouchers.queryKey });
    const vouchers = await cache
      .fetchQuery({ ...ownVouchers, staleTime: 0 })
      .catch((error: unknown) => {
        throw refusal ?? error;
      });
    const added = findVoucherIn(vouchers);
    if (!added) throw refusal ?? new Error(t('unabletoapplycode'));
    return added;
  };
}
