import { router } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { useAppTranslation } from '@/localisation';
import { useUnitTitle } from '@/rental/useUnitTitle';
import { notifications } from '@/services/push/notifications';
import type { Rental } from '@/services/records';
import { useBackAction } from '@/shell/back-button';
import { goHome } from '@/shell/goHome';
import { showToast } from '@/shell/toast';
import { currentStepOf, stateOf, type StepFlowState } from '@/steps';

const REMINDER_DELAY_MS = 30_000;

/** The ring or the cable that the rider has to close now. */
function findDueLock(flow: StepFlowState) {
  const step = currentStepOf(flow);
  const isDue = step?.props?.remindsToLock && !stateOf(flow, step.id).completed;
  return isDue ? step.id : undefined;
}

/** Bikes are left unlocked when riders put the phone away too early. */
export function useLockReminder(rental: Rental, flow: StepFlowState, isCameraOpen: boolean) {
  const { ter } = useAppTranslation();
  const titled = useUnitTitle(rental);
  const dueLock = findDueLock(flow);
  const noticeId = `lock-reminder-${rental.id}`;

  function remind() {
    showToast({
      type: 'info',
      visibilityTime: 6_000,
      title: titled(ter('axaLockReminder.toastTitle')),
      message: ter('axaLockReminder.toastMessage'),
    });
  }

  function notify(id: string, afterMs?: number) {
    const title = ter('axaLockReminder.notificationTitle');
    const body = ter('axaLockReminder.notificationBody');
    notifications.show({ id, title, body, afterMs }).catch(() => {});
  }

  const remindLater = useEffectEvent((id: string) => {
    notify(id, REMINDER_DELAY_MS);
    return setTimeout(remind, REMINDER_DELAY_MS);
  });
  useEffect(() => {
    if (!dueLock) {
      notifications.remove(noticeId).catch(() => {});
      return;
    }
    // Of its own: the notice of a rider who leaves stays.
    const laterId = `${noticeId}-${dueLock}`;
    const timer = remindLater(laterId);
    return () => {
      clearTimeout(timer);
      notifications.remove(laterId).catch(() => {});
    };
  }, [dueLock, noticeId]);

  // The camera has a back action of its own.
  useBackAction(dueLock && !isCameraOpen ? remindAndLeave : undefined);

  function remindAndLeave() {
    remind();
    notify(noticeId);
    if (router.canGoBack()) router.back();
    else goHome();
  }
}
