import { Platform } from 'react-native';

import { locationKit } from './locationKit';

// Phones before Android 12 cut nothing off, and the kit would tell their riders of a recording.
const isCutOff = Platform.OS !== 'android' || Platform.Version >= 31;

/**
 * Seconds after it has been locked, an iPhone stops an app, and an Android phone cuts it off from the
 * network. The kit can ask for more time, also while no ride is recorded.
 */
export function stayAwakeFor<Result>(work: Promise<Result>) {
  if (isCutOff) {
    askForTime(work).catch(() => {
      // The work tells of its own failures, and goes on as long as the phone lets it.
    });
  }
  return work;
}

async function askForTime(work: Promise<unknown>) {
  const kit = locationKit();
  const task = await kit.startBackgroundTask();
  await work.finally(() => kit.stopBackgroundTask(task));
}
