import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

import { insertAfter } from './insertAfter';

/**
 * After a fatal JavaScript error, an app with expo-updates 57 stays open as a white screen:
 * https://github.com/expo/expo/issues/41543. This closes its window, so that a tap on its icon
 * starts it anew. The recording of a ride goes on meanwhile.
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
