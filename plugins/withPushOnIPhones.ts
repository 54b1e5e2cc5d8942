import {
  type ConfigPlugin,
  withAppDelegate,
  withInfoPlist,
  withPodfile,
} from 'expo/config-plugins';

import { insertAfter } from './insertAfter';

// As modules, or Swift could not import them: the app the first, the service's own parts the second.
const pods = `
  pod 'FirebaseMessaging', '~> 12.0', :modular_headers => true
  pod 'GoogleUtilities/Logger', :modular_headers => true`;

const imports = `
internal import ExpoNotifications
import FirebaseCore
import FirebaseMessaging`;

// The service is set up when it is first needed, as it would hold up the start. There is no call of
// `super`, or Expo would hand over Apple's token. Xcode advises `register` in place of `token`: that
// gives no token.
const tradesToken = `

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
 * The platform sends its messages through a service that has a token of its own for each phone. On
 * Android Expo hands over that one, on iPhones Apple's: here the service's takes its place.
 */
const withPushOnIPhones: ConfigPlugin = config => {
  if (!config.ios?.googleServicesFile) return config;

  config = withPodfile(config, project => {
    const { contents } = project.modResults;
    project.modResults.contents = insertAfter(contents, 'use_expo_modules!', pods);
    return project;
  });

  config = withInfoPlist(config, project => {
    // Expo alone handles what arrives.
    project.modResults.FirebaseAppDelegateProxyEnabled = false;
    return project;
  });

  return withAppDelegate(config, project => {
    const { contents } = project.modResults;
    const withImports = insertAfter(contents, 'import ReactAppDependencyProvider', imports);
    project.modResults.contents = insertAfter(
      withImports,
      'var reactNativeFactory: RCTReactNativeFactory?',
      tradesToken,
    );
    return project;
  });
};

export default withPushOnIPhones;
