import { storedText } from './storage';
import type { StoredSecret } from './storedSecret.types';

/** A browser has no such store; the app runs there only to be tried. */
export const storedSecret: StoredSecret = storedText;
