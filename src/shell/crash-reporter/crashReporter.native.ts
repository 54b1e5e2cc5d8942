import Bugsnag from '@bugsnag/react-native';

import type { CrashReporter } from './crashReporter.types';

/** Bugsnag takes its key and the app's version from the native build. */
export const crashReporter: CrashReporter = {
  start() {
    try {
      Bugsnag.start({
        onBreadcrumb({ type, metadata }) {
          // The query string of a request contains the rider's token.
          if (type === 'request') metadata.url = String(metadata.url).replace(/\?.*/, '');
        },
      });
    } catch {
      // Builds without the native part of Bugsnag run without crash reports.
    }
  },
  report(error, componentStack) {
    if (!Bugsnag.isStarted()) return;
    Bugsnag.notify(asError(error), event => event.addMetadata('react', { componentStack }));
  },
};

const asError = (error: unknown) => (error instanceof Error ? error : new Error(String(error)));
