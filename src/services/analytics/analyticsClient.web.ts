import { settings } from '@/services/settings';

import type { AnalyticsClient } from './analyticsClient.types';

/** Sends all events of one event-loop turn in one request, which continues even if the page is closed. */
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
