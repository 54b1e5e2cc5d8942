import { lazy, type ComponentType } from 'react';

import { pause } from '@/services/pause';

const PAUSE_MS = 2_000;

/**
 * React's `lazy`, for a part of the app that a browser downloads. With a weak network it comes
 * later; React alone would put an error in place of the whole app.
 */
export const lazyPart = <Props>(load: () => Promise<{ default: ComponentType<Props> }>) =>
  lazy(() => persist(load));

async function persist<Part>(load: () => Promise<Part>): Promise<Part> {
  try {
    return await load();
  } catch (error) {
    if (!(error instanceof Error) || error.name !== 'AsyncRequireError') throw error;
  }
  await pause(PAUSE_MS);
  return persist(load);
}
