import Bugsnag from '@bugsnag/react-native';

import type { CrashReporter } from './crashReporter.types';

/** The service's key and the app's version are part of the native build. */
export const crashReporter: CrashReporter = {
  start() {
    Bugsnag.start({
      onBreadcrumb({ type, metadata }) {
        // The rider's token travels in the address of a query.
        if (type === 'request') metadata.url = String(metadata.url).replace(/\?.*/, '');
      },
    });
  },
  report(error, componentStack) {
    Bugsnag.notify(asError(error), event => event.addMetadata('react', { componentStack }));
  },
};

const asError = (error: unknown) => (error instanceof Error ? error : new Error(String(error)));
