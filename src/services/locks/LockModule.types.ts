type AxaCommand = (
  vendorId: string,
  eKey: string,
  passKey: string,
  eKeyOptional: boolean,
) => Promise<unknown>;

/** The native module calls the server itself, at the REST address `base`. */
type ServerLockCommand = (
  macAddress: string,
  phone: string,
  token: string,
  base?: string,
) => Promise<unknown>;

/**
 * The native module for all Bluetooth locks. A command resolves once it is sent, perhaps only when the phone
 * is connected: only `onLockStateChange` tells whether the lock has moved.
 */
export type LockModule = {
  unlock: AxaCommand;
  lock: AxaCommand;
  connectAndGetState: AxaCommand;
  disconnect(): Promise<unknown>;
  unlockOmni: ServerLockCommand;
  checkOmniLockState: ServerLockCommand;
  unlockNoke: ServerLockCommand;
  checkNokeLockState: ServerLockCommand;
  /** Opens the locks of controller boards: lockers, T-handles, swing and share locks. */
  unlockVelkaro(macAddress: string, phone: string, token: string): Promise<unknown>;

  addListener(event: LockModuleEvent, listener: (report: LockReport) => void): { remove(): void };
};

export type LockCommand = Exclude<keyof LockModule, 'addListener'>;

export type LockModuleEvent =
  | 'onLockStateChange'
  /** The module gave up looking for the lock. */
  | 'onBleTimeout'
  | 'onConnectionStatusChanged'
  /** `value` is the Bluetooth address that was found. */
  | 'onBlePeripheralFound'
  /** `value` is a line of the module's log. */
  | 'onChange';

export type LockReport = { value: string };
