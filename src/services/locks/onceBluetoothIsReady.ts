import { onReturnToApp } from '@/services/app-state';

import { requestBluetoothPermission } from './requestBluetoothPermission';

/**
 * For riders whose phone refused: they may still allow Bluetooth or switch it on, and come back. Returns
 * how to stop waiting for them.
 */
export function onceBluetoothIsReady(goOn: () => void) {
  let isOver = false;
  const stopListening = onReturnToApp(async () => {
    // Whoever waits may have gone while the phone asked.
    if (!(await requestBluetoothPermission()) || isOver) return;
    stop();
    goOn();
  }, 'inactive');

  function stop() {
    isOver = true;
    stopListening();
  }
  return stop;
}
