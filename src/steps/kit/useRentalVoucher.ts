import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';

import { useAppTranslation } from '@/localisation';
import { failureText } from '@/services/analytics';
import { useProcedures } from '@/services/procedures';
import type { Rental, UserCoupon } from '@/services/records';
import { useSubmit } from '@/shell/components/useSubmit';
import { showErrorToast, showToast } from '@/shell/toast';

import { useTypedVoucher } from './useTypedVoucher';
import { voucherUnderWay } from './voucherUnderWay';

export type RentalVoucher = ReturnType<typeof useRentalVoucher>;

type Options = {
  /** Hears the refused code and the reason, as analysts read it. */
  onRefused?: (code: string, reason: string) => void;
};

/**
 * The voucher of a running rental, typed or one of the rider's own. It shows as picked at once; if
 * the server refuses, the one from before is back.
 */
export function useRentalVoucher({ id, system, billing }: Rental, { onRefused }: Options = {}) {
  const { t } = useAppTranslation();
  const findTyped = useTypedVoucher(system?.id);
  const { mutateAsync: applyMidRental } = useMutation(
    useProcedures().applyCouponMidRental.mutationOptions(),
  );
  const [picked, setPicked] = useState<UserCoupon>();
  const [text, setText] = useState('');
  const [error, setError] = useState<string>();

  async function use(voucher: UserCoupon) {
    setPicked(voucher);
    try {
      await applyMidRental({ coupon_id: voucher.gid, rental_id: id });
    } catch (refusal) {
      setPicked(picked);
      throw refusal;
    }
  }

  const { submit, isSubmitting } = useSubmit(
    async (chosen: string | UserCoupon, onTaken?: () => void) => {
      const isTyped = typeof chosen === 'string';
      const position = isTyped ? 'bottom' : undefined;
      if (!isTyped) setText(chosen.code ?? '');
      try {
        const taking = isTyped ? findTyped(chosen).then(use) : use(chosen);
        voucherUnderWay.set(id, taking);
        await taking;
      } catch (refusal) {
        const { message } = refusal as Error;
        onRefused?.(isTyped ? chosen : (chosen.code ?? ''), failureText(refusal));
        setError(message || t('rental.errorAddingVoucher'));
        showErrorToast(refusal, t('endRental.toast.error.applyingVoucher'), position);
        return;
      }
      setError(undefined);
      showToast({
        type: 'success',
        position,
        title: t('endRental.toast.success.voucherApplied'),
        message: t('endRental.toast.success.voucherAppliedDesc'),
      });
      onTaken?.();
    },
  );

  return {
    // Where a rental has none, its record may still be there, empty.
    voucher: picked ?? (billing?.coupon?.id ? billing.coupon : undefined),
    text,
    setText,
    error,
    isChecking: isSubmitting,
    /** Takes a typed code, or a voucher that the rider holds. */
    apply: (chosen: string | UserCoupon, onTaken?: () => void) => void submit(chosen, onTaken),
  };
}
