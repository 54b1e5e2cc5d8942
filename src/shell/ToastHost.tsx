import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Toast from 'react-native-toast-message';

import { toastConfig } from './components/toastConfig';
import { showToastAgain } from './toast';

/** The tallest band that screens have at their bottom, in large text, and a little air. */
const ABOVE_BAND = 188;

/**
 * Where toasts show, over every screen. A modal covers it, so one in which a toast may appear holds
 * a host of its own.
 */
export default function ToastHost() {
  const { top, bottom } = useSafeAreaInsets();

  useEffect(() => {
    showToastAgain();
    return showToastAgain;
  }, []);

  return (
    <Toast config={toastConfig} topOffset={Math.max(40, top)} bottomOffset={bottom + ABOVE_BAND} />
  );
}
