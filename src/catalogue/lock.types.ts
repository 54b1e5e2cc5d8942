/** The kinds of lock that the phone opens. */
export const bleHandlers = ['axa', 'velkaro', 'omni', 'noke'] as const;
export type BleHandler = (typeof bleHandlers)[number];
/** Ring locks move with keys that the server makes. All others are reached by their address. */
export type AddressedLock = Exclude<BleHandler, 'axa'>;
