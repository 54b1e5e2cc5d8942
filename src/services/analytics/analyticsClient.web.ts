import { settings } from '@/services/settings';

import type { AnalyticsClient } from './analyticsClient.types';

/** Posts the events of one turn of the event loop together, also while the page is closing. */
export async function createAnalyticsClient(): Promise<AnalyticsClient> {
  const token = settings.ANALYTICS_TOKEN;
  let distinctId: string | undefined;
  let batch: { event: string; properties: Record<string, unknown> }[] = [];

  async function send() {
    const events = batch;
    batch = [];
    await fetch(settings.ANALYTICS_URL, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(events),
      keepalive: true,
    });
  }

  return {
    track(event, properties) {
      if (!batch.length) setTimeout(() => send().catch(() => {}), 0);
      batch.push({ event, properties: { token, distinct_id: distinctId, ...properties } });
    },
    async identify(id) {
      distinctId = id;
    },
  };
}
