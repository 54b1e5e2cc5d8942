import {
  impactAsync,
  type ImpactFeedbackStyle,
  notificationAsync,
  NotificationFeedbackType,
} from 'expo-haptics';

/** Lets the phone knock. One that cannot is no reason to stop. */
export function tapFeedback(style: ImpactFeedbackStyle) {
  impactAsync(style).catch(() => {});
}

/** The knock that says "done". */
export function successFeedback() {
  notificationAsync(NotificationFeedbackType.Success).catch(() => {});
}
