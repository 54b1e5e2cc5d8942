export type BluetoothState =
  | 'PoweredOn'
  | 'PoweredOff'
  | 'Unauthorized'
  | 'Unsupported'
  | 'Resetting'
  | 'Unknown';

export type Bluetooth = {
  /** On iPhones, shows the prompt for Bluetooth if the rider has not answered it yet. */
  requestState(): Promise<BluetoothState>;
  /** Asks the rider to switch Bluetooth on; rejects if they refuse. */
  switchOn(): Promise<void>;
};
