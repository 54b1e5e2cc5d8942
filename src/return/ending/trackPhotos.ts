import { Analytics, failureDetails, failureText } from '@/services/analytics';
import type { PhotoOutcome } from '@/services/photos';
import type { Rental } from '@/services/records';

import type { Ending } from './ending.types';

export function trackEarlyEndPhoto(ending: Ending, outcome: PhotoOutcome) {
  trackPhotoConfirmation(ending, 'early_end_photo', outcome);
  const rental_id = ending.params.id;
  if (outcome.arrived) {
    void Analytics.track('early_end_photo_upload_completed', { rental_id, scenario: 'early_end' });
  } else if (outcome.why !== 'no upload URL') {
    const { error } = outcome;
    void Analytics.track('Early End Photo Upload Error', { rental_id, ...failureDetails(error) });
    void Analytics.track('early_end_photo_upload_failed', { rental_id, error: failureText(error) });
  }
}

export function trackDamagePhoto(ending: Ending, category: string, outcome: PhotoOutcome) {
  trackPhotoConfirmation(ending, category, outcome);
  const { id: rental_id, source = 'unknown' } = ending.params;
  const damage_photo_uploaded = outcome.arrived;
  void Analytics.track('damage_report_photos_uploaded', {
    rental_id,
    source,
    damage_photo_uploaded,
  });
  if (!('error' in outcome)) return;
  void Analytics.track('Damage Photo Upload Error', {
    rental_id,
    category,
    ...failureDetails(outcome.error),
  });
}

export function trackPhotoConfirmation(
  { params }: Ending,
  category: string,
  outcome: PhotoOutcome,
) {
  const rental_id = params.id;
  const facts = { rental_id, category };
  if (outcome.arrived) {
    void Analytics.track('damage_report_upload_confirmed', { ...facts, success: true });
  } else if (outcome.why === 'not confirmed') {
    const { error } = outcome;
    void Analytics.track('End Rental Upload Confirm Error', {
      rental_id,
      ...failureDetails(error),
    });
    void Analytics.track('damage_report_upload_failed', { ...facts, error: failureText(error) });
  }
}

export function trackReturnPhoto({ params, rental }: Ending, outcome: PhotoOutcome) {
  const facts = { rental_id: params.id, hardware_id: rental.hardware?.id ?? 'unknown' };

  if (outcome.arrived) {
    const image_url = outcome.link;
    void Analytics.track('end_rental_photo_upload_confirmed', {
      ...facts,
      image_url,
      success: true,
    });
    trackRentalCompleted(rental);
    return;
  }

  const error = failureText('error' in outcome ? outcome.error : 'Failed to get upload URL');
  const trackError = (prefix: string) =>
    void Analytics.trackEndRentalError(params.id, `${prefix}: ${error}`, 'photo_upload');
  if (outcome.why === 'not confirmed') {
    trackError('Photo upload confirmation failed');
    void Analytics.track('end_rental_photo_upload_failed', { ...facts, error });
    void Analytics.track('End Rental Upload Confirm Error', {
      rental_id: params.id,
      phase: 'hull_photo',
      ...failureDetails(outcome.error),
    });
  }
  // Every failure counts as this one, a failed confirmation too.
  trackError('Photo upload exception');
}

function trackRentalCompleted({ id, hardware, billing, duration }: Rental) {
  if (!hardware?.id || billing?.total == null) return;
  void Analytics.trackRentalCompleted(
    id,
    hardware.id,
    hardware.hardware_product_name ?? '',
    duration ?? 0,
    billing.total,
    billing.currency || 'USD',
  );
}
