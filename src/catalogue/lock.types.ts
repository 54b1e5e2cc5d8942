/** The kinds of lock that the phone opens over Bluetooth. */
export const bleHandlers = ['axa', 'velkaro', 'omni', 'noke'] as const;
export type BleHandler = (typeof bleHandlers)[number];

/** The phone finds these by MAC address. An `axa` lock needs a vendor id, and keys from the server. */
export type MacAddressLock = Exclude<BleHandler, 'axa'>;
