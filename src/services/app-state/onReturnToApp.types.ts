/**
 * Calls the listener whenever the rider has been elsewhere, the system settings included, and is
 * back in the app. The end of a system prompt is no return. Returns how to stop.
 */
export type OnReturnToApp = (listener: () => void) => () => void;
