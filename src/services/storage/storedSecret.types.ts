import type { Stored } from './storage';

/** One value in the phone's key store: out of reach for other apps, and in no backup. */
export type StoredSecret = (key: string) => Stored<string>;
