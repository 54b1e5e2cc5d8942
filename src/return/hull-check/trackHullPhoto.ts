import { Analytics, failureDetails, failureText } from '@/services/analytics';
import type { PhotoOutcome, PreparedPhoto } from '@/services/photos';

type Facts = { rental_id: string; source: string };

export function trackHullPhoto(
  facts: Facts,
  { category = '' }: PreparedPhoto,
  outcome: PhotoOutcome,
) {
  const photo = { ...facts, category };
  if (outcome.arrived) {
    void Analytics.track('hull_photo_upload_confirmed', { ...photo, success: true });
  } else if (outcome.why !== 'no address') {
    const { error, why } = outcome;
    const failure = { rental_id: facts.rental_id, ...failureDetails(error) };
    void Analytics.track('Report Issue Photo Upload Error', failure);
    if (why === 'not sent') return;
    void Analytics.track('Report Issue Upload Confirm Error', failure);
    void Analytics.track('hull_photo_upload_failed', { ...photo, error: failureText(error) });
  }
}
