import { bluetooth } from '@/services/bluetooth/bluetooth';
import { device } from '@/services/device/device';
import { inTime } from '@/services/inTime';
import { phonePermissions } from '@/services/permissions/phonePermissions';

/** Below it the app may use Bluetooth without asking. */
const FIRST_API_WITH_BLUETOOTH_PERMISSIONS = 31;

/** Enough to read the system's questions. A phone that never answers must not hold the rider. */
const LONGEST_PROMPT_MS = 60_000;

/**
 * To be awaited before every lock command: asks the rider for what is missing, and tells whether
 * the phone can reach a lock.
 */
export async function requestBluetoothPermission() {
  try {
    return await inTime(makeReady(), LONGEST_PROMPT_MS);
  } catch {
    return false;
  }
}

async function makeReady() {
  if (!(await mayUseBluetooth())) return false;
  await bluetooth.switchOn();
  return (await bluetooth.state()) === 'PoweredOn';
}

async function mayUseBluetooth() {
  if ((device.apiLevel ?? 0) < FIRST_API_WITH_BLUETOOTH_PERMISSIONS) return true;

  let answers = await phonePermissions.check(['bluetoothConnect', 'bluetoothScan']);
  if (Object.values(answers).includes('denied')) {
    answers = await phonePermissions.ask(['bluetoothConnect', 'bluetoothScan']);
  }
  return Object.values(answers).every(answer => answer === 'granted');
}
