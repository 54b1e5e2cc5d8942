import { AppRegistry } from 'react-native';
import BackgroundGeolocation from 'react-native-background-geolocation';

import { locationHeadlessTask, type HeadlessEvent } from './locationHeadlessTask';

type LibraryEvent = HeadlessEvent & { _transistorHeadlessTaskId: string };

// Does the same as the library's `registerHeadlessTask`, which would load the native module each time
// the app starts. This way it loads only when the phone calls the task.
AppRegistry.registerHeadlessTask('BackgroundGeolocation', () => async (event: LibraryEvent) => {
  const { _transistorHeadlessTaskId: taskId, ...headlessEvent } = event;
  await locationHeadlessTask(headlessEvent);
  await BackgroundGeolocation.finishHeadlessTask(taskId);
});
