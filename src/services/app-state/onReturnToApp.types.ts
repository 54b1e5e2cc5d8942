/**
 * Calls the listener when the rider comes back from another app or the system settings, but not when
 * a system prompt closes. Returns a function that stops listening.
 *
 * With "inactive" it also calls the listener when an iPhone's Control Center closes, where riders
 * switch Bluetooth on. iOS reports system prompts in the same way, so their end then counts as well.
 */
export type OnReturnToApp = (listener: () => void, alsoFrom?: 'inactive') => () => void;
