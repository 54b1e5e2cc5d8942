import { useEffect, useEffectEvent } from 'react';

import { translate } from '@/localisation';
import { settings } from '@/services/settings';
import { showToast } from '@/shell/toast';

import { getDeclineMessage, isDeclineCode } from './declineCodes';

/** Long, because the card sheet may cover the toast for a while. */
const READING_MS = 10_000;
const otherCardErrors = ['account_delinquent', 'credit_card_hold_failure'];

/** Explains a failed start reported by a push message. Opens the card sheet if a card was refused. */
export function useLinkedErrorToast(
  errorCode: string | undefined,
  cardLabel: string | undefined,
  openCardSheet: () => Promise<void>,
) {
  const showError = useEffectEvent(() => {
    if (!errorCode || !cardLabel) return;
    const explanation = explainError(errorCode, cardLabel);
    showToast({ type: 'error', topOffset: 75, visibilityTime: READING_MS, ...explanation });
    if (isDeclineCode(errorCode) || otherCardErrors.includes(errorCode)) void openCardSheet();
  });

  const isReady = !!errorCode && !!cardLabel;
  useEffect(() => showError(), [isReady]);
}

function explainError(errorCode: string, cardLabel: string) {
  if (isDeclineCode(errorCode)) {
    return { title: translate('error'), message: getDeclineMessage(errorCode, cardLabel) };
  }
  // A closed system adds its reason, as in "SYSTEM_IN_HIBERNATION|#|Closed until May".
  const [code, closingReason = ''] = errorCode.split('|#|');
  const isClosed = code === 'SYSTEM_IN_HIBERNATION';
  return {
    title: isClosed ? closingReason.trim() || translate('closed') : translate('error'),
    message: translate('errorcontactsupport', { address: settings.SUPPORT_EMAIL }),
  };
}
