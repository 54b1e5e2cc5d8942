import { useState } from 'react';

import { failureText } from '@/services/analytics';
import { bluetooth } from '@/services/bluetooth/bluetooth';
import type { BluetoothState } from '@/services/bluetooth/bluetooth.types';
import { device } from '@/services/device/device';

import { phonePermissions } from './phonePermissions';
import type { PermissionAnswers } from './phonePermissions.types';

/** Below it the app may use Bluetooth without asking. */
const FIRST_API_WITH_BLUETOOTH_PERMISSIONS = 31;

type LogEntry = { timestamp: string; message: string };

export function usePermissions() {
  const [logs, setLogs] = useState<LogEntry[]>([]);
  const [bluetoothState, setBluetoothState] = useState<BluetoothState | 'unknown'>('unknown');

  function log(message: string) {
    const entry = { timestamp: new Date().toLocaleTimeString(), message };
    setLogs(earlier => [entry, ...earlier]);
  }

  async function mayUseBluetooth() {
    if ((device.apiLevel ?? 0) < FIRST_API_WITH_BLUETOOTH_PERMISSIONS) {
      log('Android version < 31, no need for explicit Bluetooth permissions');
      return true;
    }

    log('Checking current Android Bluetooth permissions...');
    let answers = await phonePermissions.check(['bluetoothConnect', 'bluetoothScan']);
    log(`Current permissions status: ${JSON.stringify(answers)}`);

    if (Object.values(answers).includes('denied')) {
      log('Requesting Android Bluetooth permissions...');
      answers = await phonePermissions.ask(['bluetoothConnect', 'bluetoothScan']);
      log(`Permission request result: ${JSON.stringify(answers)}`);
    }
    return Object.values(answers).every(answer => answer === 'granted');
  }

  async function checkBluetoothState() {
    try {
      log('Checking Bluetooth state...');
      const state = await bluetooth.state();
      setBluetoothState(state);
      log(`Current Bluetooth state: ${state}`);
      return state === 'PoweredOn';
    } catch (error) {
      log(`Error checking Bluetooth state: ${failureText(error)}`);
      return false;
    }
  }

  async function enableBluetooth() {
    try {
      if (!(await mayUseBluetooth())) {
        log('Bluetooth permissions not granted');
        return false;
      }
      log('Attempting to enable Bluetooth...');
      await bluetooth.switchOn();
      return await checkBluetoothState();
    } catch (error) {
      log(`Error enabling Bluetooth: ${failureText(error)}`);
      return false;
    }
  }

  /** To be awaited before every lock command: true when the phone can reach a lock. */
  async function requestBluetoothPermission() {
    try {
      log('Starting Bluetooth permission flow...');
      if (!(await mayUseBluetooth())) {
        log('Failed to get Bluetooth permissions');
        return false;
      }
      return await enableBluetooth();
    } catch (error) {
      log(`Error in Bluetooth permission flow: ${failureText(error)}`);
      return false;
    }
  }

  async function requestLocationPermission(
    withBackground = false,
  ): Promise<PermissionAnswers | { status: 'blocked' }> {
    try {
      log('Starting Location permission flow...');
      const answers = await askForLocation(withBackground);
      log(`Android location permission result: ${JSON.stringify(answers)}`);
      return answers;
    } catch (error) {
      log(`Error in Location permission flow: ${failureText(error)}`);
      return { status: 'blocked' };
    }
  }

  return {
    logs,
    bluetoothState,
    requestBluetoothPermission,
    checkBluetoothState,
    enableBluetooth,
    requestLocationPermission,
  };
}

async function askForLocation(withBackground: boolean) {
  const answers = await phonePermissions.ask(['location']);
  if (!withBackground || answers.location !== 'granted') return answers;
  return phonePermissions.ask(['location', 'backgroundLocation']);
}
