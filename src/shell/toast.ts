import { AccessibilityInfo, AppState } from 'react-native';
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

let current: (ToastRequest & ToastShowParams) | undefined;

AppState.addEventListener('change', state => {
  if (state === 'active' && current?.autoHide === false) showToast(current);
});

export function showToast(request: ToastRequest) {
  const { type, title, message } = request;
  // What comes next, such as the return, must not hide why the start failed.
  if (type === 'info' && current?.autoHide === false) return;
  const toast = {
    ...request,
    text1: title,
    text2: message,
    // A failure waits for a rider who looks at another app. "Unlocked" would be old news by then.
    autoHide: type !== 'error' || AppState.currentState !== 'background',
    onHide() {
      if (current === toast) current = undefined;
    },
  };
  current = toast;
  Toast.show(toast);
  // Otherwise an iPhone breaks it off for the next screen. A browser lacks this, and reads the toast.
  AccessibilityInfo.announceForAccessibilityWithOptions?.(
    [title, message].filter(Boolean).join('. '),
    { priority: 'high' },
  );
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
