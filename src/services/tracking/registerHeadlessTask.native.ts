import { AppRegistry } from 'react-native';
import kit from 'react-native-background-geolocation';

import { locationHeadlessTask, type HeadlessEvent } from './locationHeadlessTask';

type KitEvent = HeadlessEvent & { _transistorHeadlessTaskId: string };

// This does what the kit's own `registerHeadlessTask` does, but without waking the kit each time
// the app starts: it is loaded when the phone really calls the task.
AppRegistry.registerHeadlessTask('BackgroundGeolocation', () => async (event: KitEvent) => {
  const { _transistorHeadlessTaskId: taskId, ...fromKit } = event;
  await locationHeadlessTask(fromKit);
  await kit.finishHeadlessTask(taskId);
});
