import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppTranslation } from '@/localisation';
import type { HullCheckParams } from '@/rental/routes';
import { Analytics } from '@/services/analytics';
import { useHullCheck } from '@/services/hull-check';
import { useDisableGestures } from '@/shell/back-button';
import { onHardwareBack } from '@/shell/platform/hardwareBack';
import { showToast } from '@/shell/toast';

/** Tells riders who owe the check why they are here, and that there is no way back. */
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

  const isStuck = source === 'startRental' && owed !== null;
  const refuseBack = useEffectEvent(() => {
    showToast({
      type: 'error',
      position: 'top',
      visibilityTime: 3_000,
      title: t('reportIssue.cannotGoBack'),
      message: t('reportIssue.mustCompleteDamageReport'),
    });
    void Analytics.track('damage_report_back_button_acknowledged', facts);
  });
  useEffect(() => {
    if (!isStuck) return;
    return onHardwareBack(() => {
      refuseBack();
      return true;
    });
  }, [isStuck]);
}
