import { pause } from '@/services/pause';

const PAUSE_MS = 2_000;

/** Calls `load`, which downloads a part of the app, again and again until the download succeeds. */
export async function loadWithRetry<Module>(load: () => Promise<Module>, lastError?: unknown) {
  try {
    return await load();
  } catch (error) {
    // Each failed download has a new error object. The same one twice is thrown by the module's own code.
    if (error === lastError) throw error;
    await pause(PAUSE_MS);
    return loadWithRetry(load, error);
  }
}
