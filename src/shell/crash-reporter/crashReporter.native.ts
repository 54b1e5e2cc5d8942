import Bugsnag from '@bugsnag/react-native';

import type { CrashReporter } from './crashReporter.types';

/** The service's key and the app's version are part of the native build. */
export const crashReporter: CrashReporter = {
  start() {
    try {
      Bugsnag.start({
        onBreadcrumb({ type, metadata }) {
          // The rider's token travels in the address of a query.
          if (type === 'request') metadata.url = String(metadata.url).replace(/\?.*/, '');
        },
      });
    } catch {
      // A build whose native part lacks the reporter runs without it.
    }
  },
  report(error, componentStack) {
    if (!Bugsnag.isStarted()) return;
    Bugsnag.notify(asError(error), event => event.addMetadata('react', { componentStack }));
  },
};

const asError = (error: unknown) => (error instanceof Error ? error : new Error(String(error)));
