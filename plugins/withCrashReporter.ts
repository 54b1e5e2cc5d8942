import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAppDelegate,
  withInfoPlist,
  withMainApplication,
} from 'expo/config-plugins';

import { insertAfter } from './insertAfter';

type Options = { apiKey: string; url: string };

/** Starts Bugsnag natively, so that it also reports crashes from before the JavaScript runs. */
const withCrashReporter: ConfigPlugin<Options> = (config, { apiKey, url }) => {
  config = withAndroidManifest(config, project => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    const settings = {
      API_KEY: apiKey,
      ENDPOINT_NOTIFY: url,
      ENDPOINT_SESSIONS: `${url}/sessions`,
      AUTO_TRACK_SESSIONS: 'false',
    };
    for (const [name, value] of Object.entries(settings)) {
      AndroidConfig.Manifest.addMetaDataItemToMainApplication(
        application,
        `com.bugsnag.android.${name}`,
        value,
      );
    }
    return project;
  });

  config = withMainApplication(config, project => {
    project.modResults.contents = insertAfter(
      project.modResults.contents,
      'super.onCreate()',
      '\n    com.bugsnag.android.Bugsnag.start(this)',
    );
    return project;
  });

  config = withInfoPlist(config, project => {
    project.modResults.bugsnag = {
      apiKey,
      endpoints: { notify: url, sessions: `${url}/sessions` },
      autoTrackSessions: false,
    };
    return project;
  });

  return withAppDelegate(config, project => {
    const withImport = insertAfter(
      project.modResults.contents,
      'import ReactAppDependencyProvider',
      '\nimport Bugsnag',
    );
    project.modResults.contents = insertAfter(
      withImport,
      /didFinishLaunchingWithOptions launchOptions:[^{]*\{/,
      '\n    Bugsnag.start()',
    );
    return project;
  });
};

export default withCrashReporter;
