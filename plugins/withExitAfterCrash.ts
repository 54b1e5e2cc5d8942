import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

import { insertAfter } from './insertAfter';

/**
 * After a fatal JavaScript error React Native removes all screens. Expo keeps the app from ending
 * then, so it would stay white for good. This closes its window: the next tap starts the app anew,
 * and the recording of a ride goes on meanwhile.
 */
const finishAfterCrash = `
    val host = reactHost
    val activity = java.lang.ref.WeakReference(this)
    host.addBeforeDestroyListener {
      // A script that only loads anew, as after an update, leaves the host's state alone.
      val hasFailed = host.lifecycleState == com.facebook.react.common.LifecycleState.BEFORE_CREATE
      if (hasFailed && !BuildConfig.DEBUG) activity.get()?.finish()
    }`;

const withExitAfterCrash: ConfigPlugin = config =>
  withMainActivity(config, project => {
    const { contents } = project.modResults;
    project.modResults.contents = insertAfter(contents, 'super.onCreate(null)', finishAfterCrash);
    return project;
  });

export default withExitAfterCrash;
