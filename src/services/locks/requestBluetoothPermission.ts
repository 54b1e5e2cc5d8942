import { bluetooth } from '@/services/bluetooth/bluetooth';
import { device } from '@/services/device/device';
import { phonePermissions } from '@/services/permissions/phonePermissions';

/** Below it the app may use Bluetooth without asking. */
const FIRST_API_WITH_BLUETOOTH_PERMISSIONS = 31;

/**
 * To be awaited before every lock command: asks the rider for what is missing, and tells whether
 * the phone can reach a lock.
 */
export async function requestBluetoothPermission() {
  try {
    if (!(await mayUseBluetooth())) return false;
    await bluetooth.switchOn();
    return (await bluetooth.state()) === 'PoweredOn';
  } catch {
    return false;
  }
}

async function mayUseBluetooth() {
  if ((device.apiLevel ?? 0) < FIRST_API_WITH_BLUETOOTH_PERMISSIONS) return true;

  let answers = await phonePermissions.check(['bluetoothConnect', 'bluetoothScan']);
  if (Object.values(answers).includes('denied')) {
    answers = await phonePermissions.ask(['bluetoothConnect', 'bluetoothScan']);
  }
  return Object.values(answers).every(answer => answer === 'granted');
}
