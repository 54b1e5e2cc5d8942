import { AppRegistry } from 'react-native';
import type * as Library from 'react-native-background-geolocation';

import type * as Task from './locationHeadlessTask';

type KitEvent = Task.HeadlessEvent & { _transistorHeadlessTaskId: string };

// This does what the kit's own `registerHeadlessTask` does, but without waking the kit each time
// the app starts: it is loaded when the phone really calls the task.
AppRegistry.registerHeadlessTask('BackgroundGeolocation', () => async (event: KitEvent) => {
  const { _transistorHeadlessTaskId: taskId, ...fromKit } = event;
  const { locationHeadlessTask } = require('./locationHeadlessTask') as typeof Task;
  const { default: kit } = require('react-native-background-geolocation') as typeof Library;
  await locationHeadlessTask(fromKit);
  await kit.finishHeadlessTask(taskId);
});
