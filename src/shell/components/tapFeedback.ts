import {
  impactAsync,
  type ImpactFeedbackStyle,
  notificationAsync,
  NotificationFeedbackType,
} from 'expo-haptics';

/** Vibrates briefly. Phones that cannot are ignored. */
export function tapFeedback(style: ImpactFeedbackStyle) {
  impactAsync(style).catch(() => {});
}

/** Vibrates as the phone does for "done". */
export function successFeedback() {
  notificationAsync(NotificationFeedbackType.Success).catch(() => {});
}
