// Lets this file import TypeScript.
import 'tsx/cjs';
import { existsSync, readFileSync } from 'node:fs';

import type { ExpoConfig } from 'expo/config';

// This import checks all settings, so a malformed one stops the build.
import { isForOperator, isSafeAddress, settings } from './src/services/settings';

// Settings of the native projects only. An operator sets them when building for phones.
const {
  APP_ID = 'com.velkaro.rider',
  /** Each release needs a higher one: Apple refuses a version that is already in the store. */
  APP_VERSION = '1.0.0',
  /** Each upload to a store needs a higher one. */
  BUILD_NUMBER = '1',
  /** Host whose https links open the app, such as ride.example.com. */
  APP_LINK_HOST,
  /** Firebase's configuration files for Android and iOS. Without them no push messages arrive. */
  GOOGLE_SERVICES_FILE,
  GOOGLE_SERVICES_FILE_IOS,
  /** Without it Android's maps stay empty. iPhones use Apple's maps. */
  GOOGLE_MAPS_ANDROID_KEY,
  /** Licences of react-native-background-geolocation 5. Only debug builds work without them. */
  LOCATION_KIT_LICENSE_ANDROID,
  LOCATION_KIT_LICENSE_IOS,
  /** URL of the over-the-air updates. They reach only apps with the same `APP_VERSION`. */
  UPDATES_URL,
  /** The folder of the app's screens, which the browser tests replace by one of their own. */
  ROUTES = './src/routes',
} = process.env;

function checkSetting(name: string, isValid: boolean, expected: string) {
  if (!isValid) throw new Error(`${name} must be ${expected}; it is "${process.env[name]}".`);
}
checkSetting('APP_VERSION', /^\d+(\.\d+){0,2}$/.test(APP_VERSION), 'numbers such as 1.2.0');
checkSetting('BUILD_NUMBER', /^[1-9]\d{0,8}$/.test(BUILD_NUMBER), 'a whole number from 1 on');
checkSetting(
  'APP_LINK_HOST',
  !APP_LINK_HOST || /^(\*\.)?([a-z\d-]+\.)+[a-z\d-]+$/.test(APP_LINK_HOST),
  'a host in lower case, such as ride.example.com',
);
checkSetting(
  'GOOGLE_SERVICES_FILE_IOS',
  // The file itself may be missing: only native builds read it.
  !GOOGLE_SERVICES_FILE_IOS ||
    !existsSync(GOOGLE_SERVICES_FILE_IOS) ||
    readFileSync(GOOGLE_SERVICES_FILE_IOS, 'utf8').includes(`<string>${APP_ID}</string>`),
  `the GoogleService-Info.plist of ${APP_ID}`,
);
checkSetting('UPDATES_URL', !UPDATES_URL || isSafeAddress(UPDATES_URL), 'an https address');

const locationUse =
  'Velkaro uses your location to show what is near you and to record your ride while a rental is active.';
const bluetoothUse = 'Velkaro opens and closes locks over Bluetooth.';

const config: ExpoConfig = {
  name: 'Velkaro',
  slug: 'velkaro',
  scheme: 'velkaro',
  version: APP_VERSION,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './src/assets/images/icon.png',
  runtimeVersion: { policy: 'appVersion' },
  updates: {
    url: UPDATES_URL,
    enabled: Boolean(UPDATES_URL),
    // Expo's update service requires a channel. Builds in Expo's cloud would set it themselves.
    requestHeaders: { 'expo-channel-name': 'production' },
    // The app looks for updates itself, while the splash screen is visible.
    checkAutomatically: 'NEVER',
  },
  ios: {
    bundleIdentifier: APP_ID,
    buildNumber: BUILD_NUMBER,
    googleServicesFile: GOOGLE_SERVICES_FILE_IOS || undefined,
    // Answers a question that Apple asks at each upload: the app uses no encryption but HTTPS.
    config: { usesNonExemptEncryption: false },
    // Libraries check the free disk space before they write files. Apple refuses an upload that
    // does not declare this, and the libraries' own declarations do not reach the finished app.
    privacyManifests: {
      NSPrivacyAccessedAPITypes: [
        {
          NSPrivacyAccessedAPIType: 'NSPrivacyAccessedAPICategoryDiskSpace',
          NSPrivacyAccessedAPITypeReasons: ['E174.1'],
        },
      ],
    },
    supportsTablet: false,
    associatedDomains: APP_LINK_HOST ? [`applinks:${APP_LINK_HOST}`] : undefined,
    infoPlist: {
      // The app is translated in JavaScript. This setting has iOS translate its own menus as well.
      CFBundleAllowMixedLocalizations: true,
      NSBluetoothAlwaysUsageDescription: bluetoothUse,
      // Apple requires this text because libraries could read all photos, though the app does not.
      NSPhotoLibraryUsageDescription: 'Velkaro sends support the photos that you choose.',
      NSLocationTemporaryUsageDescriptionDictionary: {
        ReturnPlace: 'Velkaro checks whether you are at a place where rentals may end.',
      },
      TSLocationManagerLicense: LOCATION_KIT_LICENSE_IOS,
      UIBackgroundModes: ['location', 'fetch'],
      // A background task of react-native-background-geolocation.
      BGTaskSchedulerPermittedIdentifiers: ['com.transistorsoft.fetch'],
    },
  },
  android: {
    package: APP_ID,
    versionCode: Number(BUILD_NUMBER),
    // Keeps the rider's sign-in out of Google's backups.
    allowBackup: false,
    googleServicesFile: GOOGLE_SERVICES_FILE,
    adaptiveIcon: {
      foregroundImage: './src/assets/images/adaptive-foreground.png',
      monochromeImage: './src/assets/images/adaptive-monochrome.png',
      backgroundColor: '#182F59',
    },
    intentFilters: APP_LINK_HOST
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            // The links that `src/shell/links/` handles; other pages of the host open in the
            // browser. Android ends the first ".*" at the first "D", so no other "D" may stand
            // before "Details".
            data: ['/vexo', '/vexo/', '/hardware/.*', '/.*Details/active/.*'].map(pathPattern => ({
              scheme: 'https',
              host: APP_LINK_HOST,
              pathPattern,
            })),
            category: ['BROWSABLE', 'DEFAULT'],
          },
        ]
      : undefined,
    permissions: ['BLUETOOTH', 'BLUETOOTH_ADMIN', 'BLUETOOTH_CONNECT', 'BLUETOOTH_SCAN'].map(
      name => `android.permission.${name}`,
    ),
    // Libraries add these permissions, but the app does not need them.
    blockedPermissions: ['RECORD_AUDIO', 'READ_PHONE_STATE', 'SYSTEM_ALERT_WINDOW'].map(
      name => `android.permission.${name}`,
    ),
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/images/favicon.png' },
  plugins: [
    ['expo-router', { root: ROUTES, sitemap: false }],
    [
      'expo-splash-screen',
      { image: './src/assets/images/splash.png', imageWidth: 240, backgroundColor: '#ffffff' },
    ],
    // Embeds the fonts in the native app. Android finds a font by its file name, iOS by its
    // PostScript name, so each file must be named like its font.
    ['expo-font', { fonts: ['./src/assets/fonts'] }],
    [
      'expo-camera',
      {
        cameraPermission: 'Velkaro uses the camera to scan QR codes and to take photos of returns.',
        // Without this text iOS ends the app when a rider films a video for support.
        microphonePermission: 'Velkaro uses the microphone for videos that you send to support.',
        recordAudioAndroid: false,
      },
    ],
    [
      'expo-location',
      {
        locationAlwaysAndWhenInUsePermission: locationUse,
        locationAlwaysPermission: locationUse,
        locationWhenInUsePermission: locationUse,
        motionUsagePermission: 'Velkaro saves battery by pausing the recording while you stand.',
        isAndroidBackgroundLocationEnabled: true,
      },
    ],
    [
      'expo-notifications',
      {
        icon: './src/assets/images/notification.png',
        color: '#00B7BD',
        enableBackgroundRemoteNotifications: true,
      },
    ],
    // Without any key the app would crash when a map opens.
    ['react-native-maps', { androidGoogleMapsApiKey: GOOGLE_MAPS_ANDROID_KEY || 'none' }],
    ['react-native-background-geolocation', { license: LOCATION_KIT_LICENSE_ANDROID }],
    [
      'react-native-permissions',
      {
        iosPermissions: [
          'Bluetooth',
          'Camera',
          'LocationAccuracy',
          'LocationAlways',
          'LocationWhenInUse',
        ],
      },
    ],
    [
      '@stripe/stripe-react-native',
      { merchantIdentifier: settings.WALLET_MERCHANT_ID, enableGooglePay: true },
    ],
    // The app never uses Face ID, but Apple requires a text because the library could.
    ['expo-secure-store', { faceIDPermission: 'Velkaro does not use Face ID.' }],
    // Without scene support, an app built with Xcode 27 crashes at its start on iOS 27:
    // https://github.com/expo/expo/issues/46664
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
    './plugins/withoutRepeatedLinks.ts',
    './plugins/withExitAfterCrash.ts',
    './plugins/withOkHttpSettings.ts',
    './plugins/withFirebaseTokenOnIOS.ts',
    './plugins/withGradleMemory.ts',
    './plugins/withoutForcedDarkMode.ts',
    './plugins/withoutStuckSplashScreen.ts',
    './plugins/withoutStripeFileProvider.ts',
    [
      './plugins/withCrashReporter.ts',
      { apiKey: settings.CRASH_REPORTER_API_KEY, url: settings.CRASH_REPORTER_URL },
    ],
    [
      './plugins/withRequiredSettings.ts',
      {
        isForOperator,
        android: { GOOGLE_SERVICES_FILE, GOOGLE_MAPS_ANDROID_KEY, LOCATION_KIT_LICENSE_ANDROID },
        ios: { GOOGLE_SERVICES_FILE_IOS, LOCATION_KIT_LICENSE_IOS },
      },
    ],
  ],
  experiments: { typedRoutes: true, reactCompiler: true },
};

export default config;
