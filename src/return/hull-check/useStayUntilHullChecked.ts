import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppTranslation } from '@/localisation';
import type { HullCheckParams } from '@/rental/routes';
import { Analytics } from '@/services/analytics';
import { useHullCheck } from '@/services/hull-check';
import { useBackAction } from '@/shell/back-button';
import { showToast } from '@/shell/toast';

/**
 * Keeps riders from going back from a hull check that they owe since the start of their rental, and tells
 * them why. Cameras handle the phone's back key themselves: pass them the returned `onBackKey`.
 */
export function useStayUntilHullChecked({ rental_id, source, recovery = false }: HullCheckParams) {
  const { t } = useAppTranslation();
  const { pendingHullCheck } = useHullCheck().state;
  const hasExplained = useRef(false);
  const check = { rental_id, source: source ?? 'unknown' };

  const product = pendingHullCheck?.hardwareProductName;
  const explain = useEffectEvent((hardwareProductName: string) => {
    if (!recovery || hasExplained.current) return;
    hasExplained.current = true;
    showToast({
      type: 'info',
      position: 'top',
      visibilityTime: 5_000,
      title: t('reportIssue.completeYourDamageReport'),
      message: t('reportIssue.completeInspectionFor', { hardwareProductName }),
    });
    void Analytics.track('damage_report_recovery_acknowledged', check);
  });
  useEffect(() => {
    if (product) explain(product);
  }, [product]);

  function refuseBack() {
    showToast({
      type: 'error',
      position: 'top',
      visibilityTime: 3_000,
      title: t('reportIssue.cannotGoBack'),
      message: t('reportIssue.mustCompleteDamageReport'),
    });
    void Analytics.track('damage_report_back_button_acknowledged', check);
  }
  const onBackKey = source === 'startRental' && pendingHullCheck ? refuseBack : undefined;
  useBackAction(onBackKey);
  return { onBackKey };
}
