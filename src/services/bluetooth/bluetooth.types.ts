export type BluetoothState =
  | 'PoweredOn'
  | 'PoweredOff'
  | 'Unauthorized'
  | 'Unsupported'
  | 'Resetting'
  | 'Unknown';

export type Bluetooth = {
  state(): Promise<BluetoothState>;
  /** Asks the rider to switch Bluetooth on; rejects if they refuse. */
  switchOn(): Promise<void>;
};
