import {
  type ConfigPlugin,
  withAppDelegate,
  withInfoPlist,
  withPodfile,
} from 'expo/config-plugins';

import { insertAfter } from './insertAfter';

// Modular headers let Swift import these pods: the app imports the first, Firebase the second.
const pods = `
  pod 'FirebaseMessaging', '~> 12.0', :modular_headers => true
  pod 'GoogleUtilities/Logger', :modular_headers => true`;

const imports = `
internal import ExpoNotifications
import FirebaseCore
import FirebaseMessaging`;

// Configures Firebase on first use, not during the start. Does not call `super`, because Expo would
// report Apple's token then. Firebase 12.18 deprecates `token`, but `register` gives only an
// installation id: https://github.com/firebase/firebase-ios-sdk/pull/16466
const registerFirebaseToken = `

  private lazy var messaging: Messaging = {
    FirebaseApp.configure()
    return Messaging.messaging()
  }()

  public override func application(
    _ application: UIApplication,
    didRegisterForRemoteNotificationsWithDeviceToken deviceToken: Data
  ) {
    messaging.apnsToken = deviceToken
    messaging.token { token, error in
      let expo = NotificationCenterManager.shared
      if let token { expo.didRegister(token) }
      if let error { expo.didFailRegistration(error) }
    }
  }`;

/**
 * Makes Expo report Firebase's push token on iPhones, as it does on Android, instead of Apple's:
 * the platform sends all push messages through Firebase.
 */
const withFirebaseTokenOnIOS: ConfigPlugin = config => {
  if (!config.ios?.googleServicesFile) return config;

  config = withPodfile(config, project => {
    const { contents } = project.modResults;
    project.modResults.contents = insertAfter(contents, 'use_expo_modules!', pods);
    return project;
  });

  config = withInfoPlist(config, project => {
    // Push messages are handled by Expo alone.
    project.modResults.FirebaseAppDelegateProxyEnabled = false;
    return project;
  });

  return withAppDelegate(config, project => {
    const { contents } = project.modResults;
    const withImports = insertAfter(contents, 'import ReactAppDependencyProvider', imports);
    project.modResults.contents = insertAfter(
      withImports,
      'var reactNativeFactory: RCTReactNativeFactory?',
      registerFirebaseToken,
    );
    return project;
  });
};

export default withFirebaseTokenOnIOS;
