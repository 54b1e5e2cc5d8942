type AxaCommand = (
  vendorId: string,
  eKey: string,
  passKey: string,
  eKeyOptional: boolean,
) => Promise<unknown>;

/** `base` is the REST address under which the module itself talks to the server. */
type ServerLockCommand = (
  macAddress: string,
  phone: string,
  token: string,
  base?: string,
) => Promise<unknown>;

/**
 * The phone's way to every kind of Bluetooth lock. A command that resolves has only been sent:
 * whether the lock moved is known from `onLockStateChange` alone.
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
  /** Opens what hangs on a controller board: lockers, T-handles, swing and share locks. */
  unlockVelkaro(macAddress: string, phone: string, token: string): Promise<unknown>;

  addListener(event: LockEvent, listener: (report: LockReport) => void): { remove(): void };
};

export type LockCommand = Exclude<keyof LockModule, 'addListener'>;

export type LockEvent =
  | 'onLockStateChange'
  /** The module gave up looking for the lock. */
  | 'onBleTimeout'
  | 'onConnectionStatusChanged'
  /** `value` is the Bluetooth address that was found. */
  | 'onBlePeripheralFound'
  /** `value` is a line of the module's log. */
  | 'onChange';

export type LockReport = { value: string };
