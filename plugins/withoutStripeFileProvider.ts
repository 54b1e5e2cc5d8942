import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const PROVIDER = 'com.reactnativestripesdk.StripeFileProvider';

/** `provider` is missing in the types of Expo's config plugins. */
type Application = { $: object; provider?: { $: Record<string, string> }[] };

/**
 * Removes the file provider of @stripe/stripe-react-native 0.64, which the app does not need. It has
 * the same authority as that of react-native-webview, which then could not take photos, as Android
 * accepts only one: https://github.com/stripe/stripe-react-native/pull/2321
 */
const withoutStripeFileProvider: ConfigPlugin = config =>
  withAndroidManifest(config, project => {
    AndroidConfig.Manifest.ensureToolsAvailable(project.modResults);
    const application: Application = AndroidConfig.Manifest.getMainApplicationOrThrow(
      project.modResults,
    );
    const others = (application.provider ?? []).filter(({ $ }) => $['android:name'] !== PROVIDER);
    application.provider = [...others, { $: { 'android:name': PROVIDER, 'tools:node': 'remove' } }];
    return project;
  });

export default withoutStripeFileProvider;
