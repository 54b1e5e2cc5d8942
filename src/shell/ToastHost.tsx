import Toast from 'react-native-toast-message';

import { toastConfig } from './components/toastConfig';

/** The one place where toasts show: over every screen, and still there when the screen changes. */
export default function ToastHost() {
  return <Toast config={toastConfig} />;
}
