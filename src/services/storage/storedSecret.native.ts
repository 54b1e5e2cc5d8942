import * as SecureStore from 'expo-secure-store';

import { inTime } from '@/services/inTime';

import type { StoredSecret } from './storedSecret.types';

/** The app's start waits for this store, and on some phones it never answers. */
const LONGEST_WAIT_MS = 5_000;

export const storedSecret: StoredSecret = key => ({
  async read() {
    return (await inTime(SecureStore.getItemAsync(key), LONGEST_WAIT_MS)) ?? undefined;
  },
  async write(text) {
    // A ride is also recorded while the phone is locked.
    const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };
    await inTime(SecureStore.setItemAsync(key, text, options), LONGEST_WAIT_MS);
  },
  async remove() {
    await inTime(SecureStore.deleteItemAsync(key), LONGEST_WAIT_MS);
  },
});
