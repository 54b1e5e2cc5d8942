import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Toast from 'react-native-toast-message';

import { toastConfig } from './components/toastConfig';
import { showToastAgain } from './toast';

/**
 * Where toasts show, over every screen. A modal covers it, so one in which a toast may appear holds
 * a host of its own.
 */
export default function ToastHost() {
  const { top } = useSafeAreaInsets();

  useEffect(() => {
    showToastAgain();
    return showToastAgain;
  }, []);

  return <Toast config={toastConfig} topOffset={Math.max(40, top)} />;
}
