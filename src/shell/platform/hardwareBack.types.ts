/**
 * Calls `handler` when the phone's back button is pressed. The newest handler comes first; one that
 * returns true keeps the press from the others. Returns a function that removes the handler.
 */
export type OnHardwareBack = (handler: () => boolean) => () => void;
