import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

import { insertAfter } from './insertAfter';

/**
 * When the script or a library fails, React Native takes all screens away and has Android end the app.
 * Expo keeps it from ending: it would stay white, however often the rider comes back to it. Closed, it
 * starts anew at the next tap, and the recording of a ride goes on meanwhile.
 */
const endsAfterFailure = `
    val host = reactHost
    val activity = java.lang.ref.WeakReference(this)
    host.addBeforeDestroyListener {
      // A script that only loads anew, as after an update, leaves the host's state alone.
      val hasFailed = host.lifecycleState == com.facebook.react.common.LifecycleState.BEFORE_CREATE
      if (hasFailed && !BuildConfig.DEBUG) activity.get()?.finish()
    }`;

const withEndAfterFailure: ConfigPlugin = config =>
  withMainActivity(config, project => {
    const { contents } = project.modResults;
    project.modResults.contents = insertAfter(contents, 'super.onCreate(null)', endsAfterFailure);
    return project;
  });

export default withEndAfterFailure;
