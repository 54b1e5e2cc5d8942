import { onReturnToApp } from '@/services/app-state';

import { requestBluetoothPermission } from './requestBluetoothPermission';

/** Calls `onReady` once the rider comes back to the app and Bluetooth works. Returns a function to stop. */
export function onceBluetoothIsReady(onReady: () => void) {
  let isStopped = false;
  // "inactive" is the state behind the iPhone's Control Center, where riders switch Bluetooth on.
  const stopListening = onReturnToApp(async () => {
    // `stop` may be called while the system prompt is open.
    if (!(await requestBluetoothPermission()) || isStopped) return;
    stop();
    onReady();
  }, 'inactive');

  function stop() {
    isStopped = true;
    stopListening();
  }
  return stop;
}
