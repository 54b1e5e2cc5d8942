import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

import { insertAfter } from './insertAfter';

/**
 * The splash screen's library has Android hand it over, to fade it out. On Android 12 and 13 it stops
 * listening when the rider leaves the app while it starts, and the splash screen would stay for good.
 * The system takes it away itself when nobody has listened from the beginning.
 */
const leavesItToSystem = `
    if (Build.VERSION.SDK_INT in Build.VERSION_CODES.S..Build.VERSION_CODES.TIRAMISU) {
      splashScreen.clearOnExitAnimationListener()
    }`;

const withSplashScreenGone: ConfigPlugin = config =>
  withMainActivity(config, project => {
    const { contents } = project.modResults;
    project.modResults.contents = insertAfter(contents, 'super.onCreate(null)', leavesItToSystem);
    return project;
  });

export default withSplashScreenGone;
