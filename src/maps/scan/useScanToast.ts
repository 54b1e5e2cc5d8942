import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { showToast } from '@/shell/toast';

/** Shows a toast below the back button, so that it does not cover the button. */
export function useScanToast() {
  const { top } = useSafeAreaInsets();
  return (toast: Parameters<typeof showToast>[0]) => showToast({ ...toast, topOffset: top + 60 });
}
