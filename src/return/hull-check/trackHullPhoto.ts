import { Analytics, failureDetails, failureText } from '@/services/analytics';
import type { PhotoOutcome, PreparedPhoto } from '@/services/photos';

export function trackHullPhoto(
  check: { rental_id: string; source: string },
  { category = '' }: PreparedPhoto,
  outcome: PhotoOutcome,
) {
  const facts = { ...check, category };
  if (outcome.arrived) {
    void Analytics.track('hull_photo_upload_confirmed', { ...facts, success: true });
  } else if (outcome.why !== 'no address') {
    const { error, why } = outcome;
    const failure = { rental_id: check.rental_id, ...failureDetails(error) };
    void Analytics.track('Report Issue Photo Upload Error', failure);
    if (why === 'not sent') return;
    void Analytics.track('Report Issue Upload Confirm Error', failure);
    void Analytics.track('hull_photo_upload_failed', { ...facts, error: failureText(error) });
  }
}
