import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

import { Analytics, failureDetails } from '@/services/analytics';
import { storedKeys } from '@/services/storage/storedKeys';

import { isTimeToAsk, type Minimums, type Rides } from './isTimeToAsk';

/** Decides when to ask the rider for a review. For that, it also counts how often the app was opened. */
export function useReviewQuestion(rides: Rides, minimums: Minimums) {
  const [question, setQuestion] = useState<'none' | 'due' | 'shown'>('none');
  const isFocused = useIsFocused();

  // The question waits until the home screen is in front. Once shown, only the rider closes it: a dialog that
  // is hidden while it still fades in might stay on an iPhone's screen forever.
  if (question === 'due' && isFocused && !rides.isRiding) setQuestion('shown');

  const check = useEffectEvent(() =>
    checkAndShowReviewPrompt(rides, minimums, () => setQuestion('due')),
  );
  useEffect(() => {
    check().catch((error: unknown) => {
      void Analytics.track('App Review Check Error', failureDetails(error));
    });
  }, []);

  return { isShown: question === 'shown', close: () => setQuestion('none') };
}

async function checkAndShowReviewPrompt(rides: Rides, minimums: Minimums, show: () => void) {
  if (await storedKeys.reviewCompleted.read()) return;
  const appOpens = await countOpening();
  const lastRequest = await storedKeys.lastReviewRequest.read();
  const now = Date.now();
  if (!isTimeToAsk({ ...rides, appOpens, lastRequest, now }, minimums)) return;
  show();
  await storedKeys.lastReviewRequest.write(now);
}

/** Returns how often the app was opened, or 0 if that cannot be stored, so that no review is requested. */
async function countOpening() {
  try {
    return await storedKeys.appOpenedCount.increment();
  } catch (error) {
    const failure = { key: 'app_opened_count', ...failureDetails(error) };
    void Analytics.track('App Review Increment Error', failure);
    return 0;
  }
}
