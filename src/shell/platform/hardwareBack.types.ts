/**
 * Calls the handler on every press of the phone's own back button, newest handler first, until
 * one answers true: it has dealt with the press. Returns how to stop.
 */
export type OnHardwareBack = (handler: () => boolean) => () => void;
