import 'tsx/cjs';
import { existsSync, readFileSync } from 'node:fs';

import type { ExpoConfig } from 'expo/config';

// Read here so that a malformed setting stops the build, not the rider's phone.
import { isForOperator, isSafeAddress, settings } from './src/services/settings';

// What only the native projects need; an operator sets it when building for phones.
const {
  APP_ID = 'com.velkaro.rider',
  /** Each release needs a higher one: Apple takes none again that riders already have. */
  APP_VERSION = '1.0.0',
  /** Each upload to a store needs a higher one. */
  BUILD_NUMBER = '1',
  /** Host whose https links open the app, such as ride.example.com. */
  APP_LINK_HOST,
  /** Firebase has a file for each system; phones get no push messages without. */
  GOOGLE_SERVICES_FILE,
  GOOGLE_SERVICES_FILE_IOS,
  /** Android's maps stay empty without. iPhones have a map of their own. */
  GOOGLE_MAPS_ANDROID_KEY,
  /** Of Transistor Software's location kit 5, one for each system; only debug builds work without. */
  LOCATION_KIT_LICENSE_ANDROID,
  LOCATION_KIT_LICENSE_IOS,
  /** Address of the over-the-air updates. */
  UPDATES_URL,
  /** The browser tests also build a workbench with routes of its own. */
  ROUTES = './src/routes',
} = process.env;

function check(name: string, isRight: boolean, form: string) {
  if (!isRight) throw new Error(`${name} must be ${form}; it is "${process.env[name]}".`);
}
check('APP_VERSION', /^\d+(\.\d+){0,2}$/.test(APP_VERSION), 'numbers such as 1.2.0');
check('BUILD_NUMBER', /^[1-9]\d{0,8}$/.test(BUILD_NUMBER), 'a whole number from 1 on');
check(
  'APP_LINK_HOST',
  !APP_LINK_HOST || /^(\*\.)?([a-z\d-]+\.)+[a-z\d-]+$/.test(APP_LINK_HOST),
  'a host in lower case, such as ride.example.com',
);
check(
  'GOOGLE_SERVICES_FILE_IOS',
  // Only native projects need the file itself.
  !GOOGLE_SERVICES_FILE_IOS ||
    !existsSync(GOOGLE_SERVICES_FILE_IOS) ||
    readFileSync(GOOGLE_SERVICES_FILE_IOS, 'utf8').includes(`<string>${APP_ID}</string>`),
  `the GoogleService-Info.plist of ${APP_ID}`,
);
check('UPDATES_URL', !UPDATES_URL || isSafeAddress(UPDATES_URL), 'an https address');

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
    // Expo's own service refuses to answer without; only its cloud builds would add it by themselves.
    requestHeaders: { 'expo-channel-name': 'production' },
    // The app asks by itself, while the splash screen is up.
    checkAutomatically: 'NEVER',
  },
  ios: {
    bundleIdentifier: APP_ID,
    buildNumber: BUILD_NUMBER,
    googleServicesFile: GOOGLE_SERVICES_FILE_IOS || undefined,
    // Apple asks it of each upload: the app encrypts only what it sends, as every browser does.
    config: { usesNonExemptEncryption: false },
    // Apple refuses an upload that does not say why: before they write files, libraries look whether
    // there is room. What they say themselves about it does not reach the finished app.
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
      // The app's texts are in its script; the system's own menus follow the phone's language.
      CFBundleAllowMixedLocalizations: true,
      NSBluetoothAlwaysUsageDescription: bluetoothUse,
      // Apple asks for this one because libraries could open all photos; the app only gets chosen ones.
      NSPhotoLibraryUsageDescription: 'Velkaro sends support the photos that you choose.',
      NSLocationTemporaryUsageDescriptionDictionary: {
        ReturnPlace: 'Velkaro checks whether you are at a place where rentals may end.',
      },
      TSLocationManagerLicense: LOCATION_KIT_LICENSE_IOS,
      UIBackgroundModes: ['location', 'fetch'],
      // The location kit's.
      BGTaskSchedulerPermittedIdentifiers: ['com.transistorsoft.fetch'],
    },
  },
  android: {
    package: APP_ID,
    versionCode: Number(BUILD_NUMBER),
    // The rider's sign-in stays on the phone.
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
            // What `src/shell/links/` follows; the host's other pages stay with the browser. Anything may
            // stand before "rentalDetails", but for a "D", at which Android ends the first ".*".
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
    // Libraries ask for them; the app needs none.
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
    // A phone then has them before the app starts. Each file is named as its font calls itself:
    // Android goes by the one, iPhones by the other.
    ['expo-font', { fonts: ['./src/assets/fonts'] }],
    [
      'expo-camera',
      {
        cameraPermission: 'Velkaro uses the camera to scan QR codes and to take photos of returns.',
        // An iPhone ends the app when a rider films something for support, unless this is given.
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
    // Without any key the app would end as a map opens.
    ['react-native-maps', { androidGoogleMapsApiKey: GOOGLE_MAPS_ANDROID_KEY || 'none' }],
    ['react-native-background-geolocation', { license: LOCATION_KIT_LICENSE_ANDROID }],
    [
      'react-native-permissions',
      { iosPermissions: ['Bluetooth', 'LocationAccuracy', 'LocationAlways', 'LocationWhenInUse'] },
    ],
    [
      '@stripe/stripe-react-native',
      { merchantIdentifier: settings.WALLET_MERCHANT_ID, enableGooglePay: true },
    ],
    // The library could also ask for a face; the app never does, but Apple looks for a text.
    ['expo-secure-store', { faceIDPermission: 'Velkaro does not use Face ID.' }],
    // An iPhone with iOS 27 ends an app at its start that Xcode 27 has built without this.
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
    './plugins/withEachLinkOnce.ts',
    './plugins/withEndAfterFailure.ts',
    './plugins/withLiveConnections.ts',
    './plugins/withPushOnIPhones.ts',
    './plugins/withRoomToBuild.ts',
    './plugins/withSplashScreenGone.ts',
    './plugins/withoutCardFileProvider.ts',
    [
      './plugins/withCrashReporter.ts',
      { apiKey: settings.CRASH_REPORTER_API_KEY, url: settings.CRASH_REPORTER_URL },
    ],
    [
      './plugins/withNothingForgotten.ts',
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
