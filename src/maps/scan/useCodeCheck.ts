import { useMutation } from '@tanstack/react-query';
import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import { useAppTranslation } from '@/localisation';
import { serverInTime } from '@/services/inTime';
import { useProcedures } from '@/services/procedures';
import type { QrCodeResult } from '@/services/records';
import { settings } from '@/services/settings';
import { useTurn } from '@/shell/components/useTurn';
import { hideToast, messageOf } from '@/shell/toast';

import { openHardware } from './openHardware';
import { readReply } from './scanRules';
import { useScanToast } from './useScanToast';

const REASON_SHOWN_MS = 6_000;
const LONGEST_CHECK_MS = 15_000;

export type CheckCode = (code: string) => Promise<'opened' | 'refused' | 'failed' | 'ignored'>;

/** Asks which unit a code belongs to, one code at a time, and opens that unit or says why not. */
export function useCodeCheck() {
  const { t, i18n } = useAppTranslation();
  const procedures = useProcedures();
  const { mutateAsync, isIdle, reset } = useMutation(procedures.processQrCode.mutationOptions());
  const showToast = useScanToast();
  const turn = useTurn();

  const stopCheck = useCallback(() => {
    turn.end();
    reset();
  }, [turn, reset]);

  // Whoever has gone to another screen is not called away from it by a late answer.
  useFocusEffect(useCallback(() => stopCheck, [stopCheck]));

  const checkCode: CheckCode = async code => {
    const check = turn.take();
    if (!check) return 'ignored';
    // Why the last unit was refused is no word about this one.
    hideToast();

    let reply: QrCodeResult | null;
    try {
      reply = await serverInTime(
        mutateAsync({
          qrCodeId: code,
          whiteLabelId: settings.PARTNER_ID,
          language: i18n.language,
        }),
        LONGEST_CHECK_MS,
      );
    } catch (error) {
      if (!turn.isStill(check)) return 'ignored';
      stopCheck();
      showToast({ type: 'error', title: t('error'), message: messageOf(error) });
      return 'failed';
    }
    if (!turn.isStill(check)) return 'ignored';

    const result = readReply(reply);
    if ('hardwareId' in result) {
      openHardware(result.hardwareId);
      return 'opened';
    }
    stopCheck();
    showToast({ type: 'error', ...result, visibilityTime: REASON_SHOWN_MS });
    return 'refused';
  };

  return { checkCode, stopCheck, isChecking: !isIdle };
}
