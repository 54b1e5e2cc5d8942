import {
  impactAsync,
  type ImpactFeedbackStyle,
  notificationAsync,
  NotificationFeedbackType,
} from 'expo-haptics';

/** A short buzz. A phone that cannot give one is no reason to stop. */
export function tapFeedback(style: ImpactFeedbackStyle) {
  impactAsync(style).catch(() => {});
}

/** The buzz that says "done". */
export function successFeedback() {
  notificationAsync(NotificationFeedbackType.Success).catch(() => {});
}
