import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

import { insertAfter } from './insertAfter';

/**
 * expo-splash-screen 57 fades the splash screen out in an exit listener. On Android 12 and 13 that
 * listener is lost if the rider leaves the app during its start, and the splash screen stays for
 * good. Without the listener, Android removes the splash screen itself. Needed until this is
 * released: https://github.com/expo/expo/pull/49048
 */
const clearExitListener = `
    if (Build.VERSION.SDK_INT in Build.VERSION_CODES.S..Build.VERSION_CODES.TIRAMISU) {
      splashScreen.clearOnExitAnimationListener()
    }`;

const withoutStuckSplashScreen: ConfigPlugin = config =>
  withMainActivity(config, project => {
    const { contents } = project.modResults;
    project.modResults.contents = insertAfter(contents, 'super.onCreate(null)', clearExitListener);
    return project;
  });

export default withoutStuckSplashScreen;
