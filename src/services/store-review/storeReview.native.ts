import { isAvailableAsync, requestReview } from 'expo-store-review';

import type { StoreReview } from './storeReview.types';

export const storeReview: StoreReview = { canAsk: isAvailableAsync, ask: requestReview };
