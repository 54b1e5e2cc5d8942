import { Platform } from 'react-native';

import { geolocationLibrary } from './geolocationLibrary';

// Before Android 12, apps keep their network on a locked phone, and the task would show a notification.
const isNeeded = Platform.OS !== 'android' || Platform.Version >= 31;

/**
 * Lets `work` finish on a locked phone. Without it, an iPhone suspends the app after some seconds, and an
 * Android phone cuts it off from the network.
 */
export function finishInBackground<Result>(work: Promise<Result>) {
  if (isNeeded) {
    runBackgroundTask(work).catch(() => {
      // The caller handles failures of `work`. If only the background task fails, `work` goes on without it.
    });
  }
  return work;
}

async function runBackgroundTask(work: Promise<unknown>) {
  const library = geolocationLibrary();
  const task = await library.startBackgroundTask();
  await work.finally(() => library.stopBackgroundTask(task));
}
