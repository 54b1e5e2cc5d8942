import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

/**
 * The splash screen's library asks Android to hand it over, to fade it out. On Android 12 and 13 it
 * stops listening once the app is out of sight: a rider who locked the phone or went elsewhere while
 * the app started would have the splash screen before it for good. Nobody having asked for it, the
 * system takes it away itself.
 */
const leavesItToSystem = `
    if (Build.VERSION.SDK_INT in Build.VERSION_CODES.S..Build.VERSION_CODES.TIRAMISU) {
      splashScreen.clearOnExitAnimationListener()
    }`;

const withSplashScreenGone: ConfigPlugin = config =>
  withMainActivity(config, project => {
    const onceCreated = 'super.onCreate(null)';
    const { contents } = project.modResults;
    if (contents.includes(leavesItToSystem)) return project;
    if (!contents.includes(onceCreated))
      throw new Error('Cannot change how the splash screen goes on Android.');

    project.modResults.contents = contents.replace(onceCreated, onceCreated + leavesItToSystem);
    return project;
  });

export default withSplashScreenGone;
