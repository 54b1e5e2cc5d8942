import { simulatedPhone } from '@/services/phone/simulatedPhone';

import type { StoreReview } from './storeReview.types';

export const storeReview: StoreReview = {
  canAsk: async () => simulatedPhone.state.asksForReviews,
  ask: async () => simulatedPhone.logCall('askForReview'),
};
