import { pause } from '@/services/pause';

const PAUSE_MS = 2_000;

/** Loads a part of the app that a browser downloads. With a weak network it comes later. */
export async function loadPart<Part>(load: () => Promise<Part>, lastError?: unknown) {
  try {
    return await load();
  } catch (error) {
    // Each download that is lost has an error of its own; a part that arrived keeps the one it has.
    if (error === lastError) throw error;
    await pause(PAUSE_MS);
    return loadPart(load, error);
  }
}
