import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppTranslation } from '@/localisation';
import type { HullCheckParams } from '@/rental/routes';
import { Analytics } from '@/services/analytics';
import { useHullCheck } from '@/services/hull-check';
import { useBackAction, useDisableGestures } from '@/shell/back-button';
import { showToast } from '@/shell/toast';

/**
 * Tells riders who owe the check why they are here, and that there is no way back. Returns what the
 * phone's own back key does for them, for the cameras: they hear it first.
 */
export function useHullCheckNotices(params: HullCheckParams) {
  const { rental_id, source = 'unknown', recovery = false } = params;
  const { t } = useAppTranslation();
  const { pendingHullCheck: owed } = useHullCheck().state;
  const wasTold = useRef(false);
  const facts = { rental_id, source };
  useDisableGestures(true);

  const trackView = useEffectEvent(() => {
    void Analytics.track('hull_check_screen_viewed', {
      ...facts,
      user_report_damage: String(params.user_report_damage ?? false),
      user_reported_no_damage: String(params.user_reported_no_damage ?? false),
      is_recovery: recovery,
    });
  });
  useEffect(() => trackView(), []);

  const product = owed?.hardwareProductName;
  const tellWhy = useEffectEvent((hardwareProductName: string) => {
    if (!recovery || wasTold.current) return;
    wasTold.current = true;
    showToast({
      type: 'info',
      position: 'top',
      visibilityTime: 5_000,
      title: t('reportIssue.completeYourDamageReport'),
      message: t('reportIssue.completeInspectionFor', { hardwareProductName }),
    });
    void Analytics.track('damage_report_recovery_acknowledged', facts);
  });
  useEffect(() => {
    if (product) tellWhy(product);
  }, [product]);

  function refuseBack() {
    showToast({
      type: 'error',
      position: 'top',
      visibilityTime: 3_000,
      title: t('reportIssue.cannotGoBack'),
      message: t('reportIssue.mustCompleteDamageReport'),
    });
    void Analytics.track('damage_report_back_button_acknowledged', facts);
  }
  const onBackKey = source === 'startRental' && owed ? refuseBack : undefined;
  useBackAction(onBackKey);
  return onBackKey;
}
