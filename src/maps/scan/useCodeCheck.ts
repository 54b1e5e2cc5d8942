import { useMutation } from '@tanstack/react-query';
import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import { useAppTranslation } from '@/localisation';
import { useProcedures } from '@/services/procedures';
import type { QrCodeResult } from '@/services/records';
import { settings } from '@/services/settings';
import { withServerTimeout } from '@/services/withTimeout';
import { useSingleRun } from '@/shell/components/useSingleRun';
import { hideToast, readableMessage } from '@/shell/toast';

import { openHardware } from './openHardware';
import { readQrCodeResult } from './scanRules';
import { useScanToast } from './useScanToast';

const REFUSAL_TOAST_MS = 6_000;
const CHECK_TIMEOUT_MS = 15_000;

type CheckOutcome =
  | 'opened'
  /** The server answered, but not with a unit that can be opened. */
  | 'refused'
  /** The request failed, so the code may still be right. */
  | 'failed'
  /** Another check is running, or this one was stopped. */
  | 'ignored';

export type CheckCode = (code: string) => Promise<CheckOutcome>;

/** Asks the server for the unit with a code, and opens its screen or shows why that is not possible. */
export function useCodeCheck() {
  const { t, i18n } = useAppTranslation();
  const procedures = useProcedures();
  const { mutateAsync, isIdle, reset } = useMutation(procedures.processQrCode.mutationOptions());
  const showToast = useScanToast();
  const singleRun = useSingleRun();

  const stopCheck = useCallback(() => {
    singleRun.end();
    reset();
  }, [singleRun, reset]);

  // Stops the check when riders leave the screen: a late answer must not open a unit then.
  useFocusEffect(useCallback(() => stopCheck, [stopCheck]));

  const askServer = (qrCodeId: string) =>
    withServerTimeout(
      mutateAsync({ qrCodeId, whiteLabelId: settings.PARTNER_ID, language: i18n.language }),
      CHECK_TIMEOUT_MS,
    );

  const checkCode: CheckCode = async code => {
    const runId = singleRun.start();
    if (!runId) return 'ignored';
    // The toast may still show an error of the previous code.
    hideToast();

    let result: QrCodeResult | null;
    try {
      result = await askServer(code);
    } catch (error) {
      if (!singleRun.isCurrent(runId)) return 'ignored';
      stopCheck();
      showToast({ type: 'error', title: t('error'), message: readableMessage(error) });
      return 'failed';
    }
    if (!singleRun.isCurrent(runId)) return 'ignored';

    const unitOrError = readQrCodeResult(result);
    if ('hardwareId' in unitOrError) {
      openHardware(unitOrError.hardwareId);
      return 'opened';
    }
    stopCheck();
    showToast({ type: 'error', ...unitOrError, visibilityTime: REFUSAL_TOAST_MS });
    return 'refused';
  };

  // Not `isPending`: the spinner stays until the screen of an opened unit covers the scanner.
  return { checkCode, stopCheck, isChecking: !isIdle };
}
