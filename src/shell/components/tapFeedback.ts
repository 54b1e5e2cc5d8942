import {
  impactAsync,
  type ImpactFeedbackStyle,
  notificationAsync,
  NotificationFeedbackType,
} from 'expo-haptics';

/** Vibrates briefly, on phones that can. */
export function tapFeedback(style: ImpactFeedbackStyle) {
  impactAsync(style).catch(() => {});
}

export function successFeedback() {
  notificationAsync(NotificationFeedbackType.Success).catch(() => {});
}
