/**
 * Calls the listener whenever the rider has been elsewhere, the system settings included, and is
 * back in the app. The end of a system prompt is no return. Returns how to stop.
 *
 * An iPhone's app is only "inactive" behind the Control Center, where Bluetooth is switched on, as it
 * is behind a prompt: a return from there is told to those alone who ask for it.
 */
export type OnReturnToApp = (listener: () => void, alsoFrom?: 'inactive') => () => void;
