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

let currentToast: (ToastRequest & ToastShowParams) | undefined;
let shownAt = 0;

/** No toast stays longer. An older one has gone with the screens that Android closed. */
const LONGEST_TOAST_MS = 10_000;

/** Whether an error came while the app was in the background: its toast stays until the rider is back. */
const isWaitingForRider = () => currentToast?.autoHide === false;

AppState.addEventListener('change', state => {
  if (state === 'active' && currentToast && isWaitingForRider()) showToast(currentToast);
});

export function showToast(request: ToastRequest) {
  const { type, title, message } = request;
  if (type === 'info' && isWaitingForRider()) return;
  const mustWaitForRider = type === 'error' && AppState.currentState === 'background';
  const toast = {
    ...request,
    text1: title,
    text2: message,
    autoHide: !mustWaitForRider,
    onHide() {
      if (currentToast === toast) currentToast = undefined;
    },
  };
  currentToast = toast;
  shownAt = Date.now();
  Toast.show(toast);
  // With high priority, iPhones read the whole text even if the screen changes. Browsers lack this method:
  // there, screen readers read the toast itself.
  AccessibilityInfo.announceForAccessibilityWithOptions?.(
    [title, message].filter(Boolean).join('. '),
    { priority: 'high' },
  );
}

export const hideToast = () => Toast.hide();

/** Call this when another `ToastHost` has come to the front: the current toast moves there. */
export function showToastAgain() {
  const isOutdated = !isWaitingForRider() && Date.now() - shownAt > LONGEST_TOAST_MS;
  if (currentToast && !isOutdated) Toast.show(currentToast);
}

export function showErrorToast(error: unknown, title = translate('error'), position?: 'bottom') {
  const message = readableMessage(error) || translate('erroroccouredpleasetrylater');
  showToast({ type: 'error', position, title, message });
}

/** The error's message, if it has one that riders can understand. */
export function readableMessage(error: unknown) {
  if (typeof error === 'string') return error;
  // Incomplete server data leads to a `TypeError`, whose message only developers understand.
  if (error instanceof TypeError) return translate('erroroccouredpleasetrylater');
  const message = (error as { message?: unknown } | null | undefined)?.message;
  return typeof message === 'string' ? message : undefined;
}
