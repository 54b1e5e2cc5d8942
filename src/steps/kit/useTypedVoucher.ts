import { useMutation, useQueryClient } from '@tanstack/react-query';

import { useAppTranslation } from '@/localisation';
import { useProcedures } from '@/services/procedures';
import type { UserCoupon } from '@/services/records';

/**
 * Turns a typed code into a voucher that the rider holds. The server adds it to the rider's own; from
 * then on it can be used like any of them.
 */
export function useTypedVoucher(systemGid: string | null | undefined) {
  const { t } = useAppTranslation();
  const procedures = useProcedures();
  const cache = useQueryClient();
  const addVoucher = useMutation(procedures.applyUserCoupon.mutationOptions());
  const ownVouchers = procedures.userCoupons.queryOptions();

  return async (typed: string) => {
    const couponCode = typed.trim();
    const find = (vouchers: readonly UserCoupon[] | null | undefined) =>
      vouchers?.find(
        ({ code, system_gid }) =>
          code?.toLowerCase() === couponCode.toLowerCase() &&
          (!system_gid || system_gid === systemGid),
      );

    const held = find(cache.getQueryData(ownVouchers.queryKey));
    if (held) return held;

    let refusal: unknown;
    try {
      await addVoucher.mutateAsync({ body: { couponCode, system_gid: systemGid ?? '' } });
    } catch (error) {
      refusal = error;
    }
    // The list decides: one that the rider has added before, perhaps without hearing of it, is refused
    // too. What was asked for earlier lacks the new one.
    await cache.cancelQueries({ queryKey: ownVouchers.queryKey });
    const vouchers = await cache
      .fetchQuery({ ...ownVouchers, staleTime: 0 })
      .catch((error: unknown) => {
        throw refusal ?? error;
      });
    const added = find(vouchers);
    if (!added) throw refusal ?? new Error(t('unabletoapplycode'));
    return added;
  };
}
