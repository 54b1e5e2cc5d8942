import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const NAME = 'com.reactnativestripesdk.StripeFileProvider';

/** The package's types leave the providers out. */
type Application = { $: object; provider?: { $: Record<string, string> }[] };

/**
 * The card library claims the address at which the web view hands its files to the camera, and
 * Android gives it to only one of them. The app shares no files of the card library's.
 */
const withoutCardFileProvider: ConfigPlugin = config =>
  withAndroidManifest(config, project => {
    AndroidConfig.Manifest.ensureToolsAvailable(project.modResults);
    const application: Application = AndroidConfig.Manifest.getMainApplicationOrThrow(
      project.modResults,
    );
    const others = (application.provider ?? []).filter(({ $ }) => $['android:name'] !== NAME);
    application.provider = [...others, { $: { 'android:name': NAME, 'tools:node': 'remove' } }];
    return project;
  });

export default withoutCardFileProvider;
