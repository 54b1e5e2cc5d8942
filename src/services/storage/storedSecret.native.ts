import * as SecureStore from 'expo-secure-store';

import { withTimeout } from '@/services/withTimeout';

import type { StoredSecret } from './storedSecret.types';

/** The start of the app waits for the key store, which never answers on some phones. */
const LONGEST_WAIT_MS = 5_000;

export const storedSecret: StoredSecret = key => ({
  async read() {
    return (await withTimeout(SecureStore.getItemAsync(key), LONGEST_WAIT_MS)) ?? undefined;
  },
  async write(text) {
    // Readable on a locked phone, too: tracking needs the token there.
    const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };
    await withTimeout(SecureStore.setItemAsync(key, text, options), LONGEST_WAIT_MS);
  },
  async remove() {
    await withTimeout(SecureStore.deleteItemAsync(key), LONGEST_WAIT_MS);
  },
});
