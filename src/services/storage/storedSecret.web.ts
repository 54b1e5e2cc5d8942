import { storedText } from './storage';
import type { StoredSecret } from './storedSecret.types';

/** Browsers have no key store. Plain storage will do: the app runs there only to be tried. */
export const storedSecret: StoredSecret = storedText;
