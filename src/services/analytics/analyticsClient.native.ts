import { settings } from '@/services/settings';

import type { AnalyticsClient } from './analyticsClient.types';

export async function createAnalyticsClient(): Promise<AnalyticsClient> {
  const { Mixpanel } = await import('mixpanel-react-native');
  const withAutomaticEvents = false;
  const client = new Mixpanel(settings.ANALYTICS_TOKEN, withAutomaticEvents);
  await client.init();
  return client;
}
