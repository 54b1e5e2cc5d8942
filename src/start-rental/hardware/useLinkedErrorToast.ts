import { useEffect, useEffectEvent } from 'react';

import { useAppTranslation } from '@/localisation';
import { showToast } from '@/shell/toast';

import { getDeclineMessage, isDeclineCode } from './declineCodes';

/** Long, because the card sheet may cover the toast for a while. */
const READING_MS = 10_000;
const otherCardErrors = ['account_delinquent', 'credit_card_hold_failure'];

/** Explains the failed start that a push message or link is about. Opens the cards if one was refused. */
export function useLinkedErrorToast(
  errorCode: string | undefined,
  cardLabel: string | undefined,
  openCards: () => Promise<void>,
) {
  const { t } = useAppTranslation();

  const showReason = useEffectEvent(() => {
    const wasDeclined = isDeclineCode(errorCode);
    // A closed system adds its reason, as in "SYSTEM_IN_HIBERNATION|#|Closed until May".
    const [code, closingReason = ''] = errorCode?.split('|#|') ?? [];
    const isClosed = code === 'SYSTEM_IN_HIBERNATION';
    showToast({
      type: 'error',
      topOffset: 75,
      visibilityTime: READING_MS,
      title: isClosed ? closingReason.trim() || t('closed') : t('error'),
      message: wasDeclined
        ? getDeclineMessage(errorCode, cardLabel ?? '')
        : t('errorcontactsupport'),
    });
    if (wasDeclined || otherCardErrors.includes(errorCode ?? '')) void openCards();
  });

  const isReady = !!errorCode && !!cardLabel;
  useEffect(() => {
    if (isReady) showReason();
  }, [isReady]);
}
