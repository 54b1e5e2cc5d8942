import { impactAsync, type ImpactFeedbackStyle } from 'expo-haptics';

/** Lets the phone knock. One that cannot is no reason to stop. */
export function tapFeedback(style: ImpactFeedbackStyle) {
  impactAsync(style).catch(() => {});
}
