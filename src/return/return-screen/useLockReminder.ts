import { router } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { useAppTranslation } from '@/localisation';
import { useUnitNamePrefix } from '@/rental/useUnitNamePrefix';
import { notifications } from '@/services/push/notifications';
import type { Rental } from '@/services/records';
import { useBackAction } from '@/shell/back-button';
import { goHome } from '@/shell/goHome';
import { showToast } from '@/shell/toast';
import { currentStepOf, type StepFlowState, stepStateOf } from '@/steps';

const REMINDER_DELAY_MS = 30_000;

/**
 * Reminds riders to close the bike's lock: after half a minute on the step that asks for it, and at once
 * when they go back from the return.
 */
export function useLockReminder(
  rental: Rental,
  flow: StepFlowState,
  { isCameraOpen }: { isCameraOpen: boolean },
) {
  const { ter } = useAppTranslation();
  const withUnitName = useUnitNamePrefix(rental);
  const openLockStepId = findOpenLockStepId(flow);
  const leaveNotificationId = `lock-reminder-${rental.id}`;

  function showReminderToast() {
    showToast({
      type: 'info',
      visibilityTime: 6_000,
      title: withUnitName(ter('axaLockReminder.toastTitle')),
      message: ter('axaLockReminder.toastMessage'),
    });
  }

  function showNotification(id: string, afterMs?: number) {
    const title = ter('axaLockReminder.notificationTitle');
    const body = ter('axaLockReminder.notificationBody');
    notifications.show({ id, title, body, afterMs }).catch(() => {});
  }

  const remindLater = useEffectEvent((notificationId: string) => {
    showNotification(notificationId, REMINDER_DELAY_MS);
    const timer = setTimeout(showReminderToast, REMINDER_DELAY_MS);
    return () => {
      clearTimeout(timer);
      notifications.remove(notificationId).catch(() => {});
    };
  });
  useEffect(() => {
    if (openLockStepId) return remindLater(`${leaveNotificationId}-${openLockStepId}`);
    notifications.remove(leaveNotificationId).catch(() => {});
    return undefined;
  }, [openLockStepId, leaveNotificationId]);

  function remindAndLeave() {
    showReminderToast();
    showNotification(leaveNotificationId);
    if (router.canGoBack()) router.back();
    else goHome();
  }
  // The camera has a back action of its own.
  useBackAction(openLockStepId && !isCameraOpen ? remindAndLeave : undefined);
}

/** The step that waits for the rider to close a ring lock or plug in a cable, if it is the current one. */
function findOpenLockStepId(flow: StepFlowState) {
  const step = currentStepOf(flow);
  const isOpen = step?.props?.remindsToLock && !stepStateOf(flow, step.id).completed;
  return isOpen ? step.id : undefined;
}
