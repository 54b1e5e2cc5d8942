import { AccessibilityInfo } from 'react-native';
import Toast, { type ToastOptions } from 'react-native-toast-message';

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

export function showToast({ title, message, ...options }: ToastRequest) {
  Toast.show({ ...options, text1: title, text2: message });
  AccessibilityInfo.announceForAccessibility([title, message].filter(Boolean).join('. '));
}

/** Tells the rider what went wrong, in the words of the error. */
export function showErrorToast(error: unknown, title = translate('error')) {
  showToast({ type: 'error', title, message: messageOf(error) });
}

function messageOf(error: unknown) {
  if (typeof error === 'string') return error;
  const { message } = Object(error) as { message?: unknown };
  return typeof message === 'string' ? message : undefined;
}
