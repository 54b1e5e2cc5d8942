import { device } from '@/services/device/device';
import { settings } from '@/services/settings';

import { loadWithRetry } from '../loadWithRetry';
import type { CrashReporter } from './crashReporter.types';

let client: ReturnType<typeof loadClient> | undefined;

/** Downloads Bugsnag only when there is something to report. */
export const crashReporter: CrashReporter = {
  start() {
    window.addEventListener('error', ({ error }) => crashReporter.report(error));
    window.addEventListener('unhandledrejection', ({ reason }) => crashReporter.report(reason));
  },
  async report(error, componentStack) {
    try {
      client ??= loadClient();
      (await client).notify(error instanceof Error ? error : new Error(String(error)), event =>
        event.addMetadata('react', { componentStack }),
      );
    } catch {
      // A report that cannot be sent is dropped, without troubling the rider.
    }
  },
};

async function loadClient() {
  const { default: Bugsnag } = await loadWithRetry(() => import('@bugsnag/js'));
  return Bugsnag.start({
    apiKey: settings.CRASH_REPORTER_API_KEY,
    appVersion: device.appVersion,
    endpoints: {
      notify: settings.CRASH_REPORTER_URL,
      sessions: `${settings.CRASH_REPORTER_URL}/sessions`,
    },
    autoDetectErrors: false,
    autoTrackSessions: false,
    enabledBreadcrumbTypes: [],
    logger: null,
  });
}
