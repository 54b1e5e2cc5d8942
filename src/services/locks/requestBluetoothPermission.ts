import { bluetooth } from '@/services/bluetooth/bluetooth';
import { device } from '@/services/device/device';
import { phonePermissions } from '@/services/permissions/phonePermissions';
import { withTimeout } from '@/services/withTimeout';

/** Android 12. On older versions, finding locks needs the location permission instead. */
const FIRST_API_WITH_BLUETOOTH_PERMISSIONS = 31;

/** Long enough to read and answer the system prompts. Some phones never tell the app the answer. */
const PROMPT_TIMEOUT_MS = 60_000;

/**
 * Asks the rider to allow Bluetooth and to switch it on, if need be, and returns whether it works.
 * To be awaited before every attempt to open or close a lock.
 */
export async function requestBluetoothPermission() {
  try {
    return await withTimeout(prepareBluetooth(), PROMPT_TIMEOUT_MS);
  } catch {
    return false;
  }
}

async function prepareBluetooth() {
  if (!(await mayUseBluetooth())) return false;
  await bluetooth.switchOn();
  return (await bluetooth.requestState()) === 'PoweredOn';
}

async function mayUseBluetooth() {
  if ((device.apiLevel ?? 0) < FIRST_API_WITH_BLUETOOTH_PERMISSIONS) return true;

  let answers = await phonePermissions.check(['bluetoothConnect', 'bluetoothScan']);
  if (Object.values(answers).includes('denied')) {
    answers = await phonePermissions.ask(['bluetoothConnect', 'bluetoothScan']);
  }
  return Object.values(answers).every(answer => answer === 'granted');
}
