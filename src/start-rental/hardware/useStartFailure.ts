import { useEffect, useEffectEvent } from 'react';

import { useAppTranslation } from '@/localisation';
import { showToast } from '@/shell/toast';

import { getDeclineMessage, isDeclineCode } from './declineCodes';

/** The rider reads this before or after the card sheet that opens with it. */
const READING_MS = 10_000;
const otherCardTrouble = ['account_delinquent', 'credit_card_hold_failure'];

/** A push message may lead back to a unit whose start failed: says why, and offers other cards. */
export function useStartFailure(
  errorCode: string | undefined,
  cardLabel: string | undefined,
  openCards: () => Promise<void>,
) {
  const { t } = useAppTranslation();

  const tell = useEffectEvent(() => {
    const wasDeclined = isDeclineCode(errorCode);
    const [code, closedBecause = ''] = errorCode?.split('|#|') ?? [];
    const isClosed = code === 'SYSTEM_IN_HIBERNATION';
    showToast({
      type: 'error',
      topOffset: 75,
      visibilityTime: READING_MS,
      title: isClosed ? closedBecause.trim() || t('closed') : t('error'),
      message: wasDeclined
        ? getDeclineMessage(errorCode, cardLabel ?? '')
        : t('errorcontactsupport'),
    });
    if (wasDeclined || otherCardTrouble.includes(errorCode ?? '')) void openCards();
  });

  const isReady = !!errorCode && !!cardLabel;
  useEffect(() => {
    if (isReady) tell();
  }, [isReady]);
}
