import { pause } from '@/services/pause';

const PAUSE_MS = 2_000;

/** Calls `load`, which downloads a part of the app, again and again until the download succeeds. */
export async function loadWithRetry<Module>(load: () => Promise<Module>, lastError?: unknown) {
  try {
    return await load();
  } catch (error) {
    // Each failed download throws a new error. The same error twice means that the module itself is broken.
    if (error === lastError) throw error;
    await pause(PAUSE_MS);
    return loadWithRetry(load, error);
  }
}
