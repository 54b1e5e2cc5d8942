import { AccessibilityInfo } from 'react-native';
import Toast, { type ToastOptions, type ToastShowParams } from 'react-native-toast-message';

import { translate } from '@/localisation';

import type { ToastType } from './components/toastConfig';

type ToastRequest = Pick<
  ToastOptions,
  'position' | 'topOffset' | 'bottomOffset' | 'visibilityTime'
> & {
  type: ToastType;
  title: string;
  message?: string;
};

let current: ToastShowParams | undefined;

export function showToast({ title, message, ...options }: ToastRequest) {
  const toast: ToastShowParams = {
    ...options,
    text1: title,
    text2: message,
    onHide() {
      if (current === toast) current = undefined;
    },
  };
  current = toast;
  Toast.show(toast);
  AccessibilityInfo.announceForAccessibility([title, message].filter(Boolean).join('. '));
}

export const hideToast = () => Toast.hide();

/** For when the place where toasts show has changed: what the rider has not read yet moves there. */
export function showToastAgain() {
  if (current) Toast.show(current);
}

/** Tells the rider what went wrong, in the words of the error. */
export function showErrorToast(error: unknown, title = translate('error'), position?: 'bottom') {
  const message = messageOf(error) || translate('erroroccouredpleasetrylater');
  showToast({ type: 'error', position, title, message });
}

/** What riders read of an error. */
export function messageOf(error: unknown) {
  if (typeof error === 'string') return error;
  // Its words are for developers. An answer without what was asked for ends in one.
  if (error instanceof TypeError) return translate('erroroccouredpleasetrylater');
  const { message } = Object(error) as { message?: unknown };
  return typeof message === 'string' ? message : undefined;
}
