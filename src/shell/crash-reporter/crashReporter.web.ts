import { device } from '@/services/device/device';
import { settings } from '@/services/settings';

import { loadPart } from '../loadPart';
import type { CrashReporter } from './crashReporter.types';

let client: ReturnType<typeof loadClient> | undefined;

/** The reporter's own code is fetched when there is something to report. */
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
      // A report that cannot be sent is lost; the rider has the failure itself to deal with.
    }
  },
};

async function loadClient() {
  const { default: Bugsnag } = await loadPart(() => import('@bugsnag/js'));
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
