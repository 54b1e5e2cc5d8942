import type { Stored } from './storage';

/** One key of the phone's store for secrets: no other app, phone or backup gets to read it. */
export type StoredSecret = (key: string) => Stored<string>;
