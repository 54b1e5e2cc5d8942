import 'tsx/cjs';
// Read here so that a malformed setting stops the build, not the rider's phone.
import './src/services/settings';
import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Velkaro',
  slug: 'velkaro',
  scheme: 'velkaro',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './src/assets/images/icon.png',
  runtimeVersion: { policy: 'appVersion' },
  updates: { url: process.env.UPDATES_URL, enabled: Boolean(process.env.UPDATES_URL) },
  ios: {
    bundleIdentifier: process.env.APP_ID ?? 'com.velkaro.rider',
    supportsTablet: false,
    infoPlist: { UIBackgroundModes: ['location', 'fetch', 'remote-notification'] },
  },
  android: {
    package: process.env.APP_ID ?? 'com.velkaro.rider',
    adaptiveIcon: {
      foregroundImage: './src/assets/images/adaptive-foreground.png',
      monochromeImage: './src/assets/images/adaptive-monochrome.png',
      backgroundColor: '#ffffff',
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/images/favicon.png' },
  plugins: [
    [
      'expo-router',
      {
        // The browser tests also build a workbench with routes of its own.
        root: process.env.ROUTES ?? './src/routes',
        asyncRoutes: { web: true, default: false },
      },
    ],
    ['expo-splash-screen', { image: './src/assets/images/splash.png', backgroundColor: '#ffffff' }],
  ],
  experiments: { typedRoutes: true, reactCompiler: true },
};

export default config;
