import { Analytics, failureDetails, failureText } from '@/services/analytics';
import type { PhotoOutcome } from '@/services/photos';
import type { Rental } from '@/services/records';

type ReportPhoto = { rental_id: string; category: string };
type ReturnPhoto = { rental_id: string; hardware_id: string };

/** For the photo of any report, although two of the events are named after damage reports. */
export function trackReportPhoto(photo: ReportPhoto, outcome: PhotoOutcome) {
  if (outcome.arrived) {
    void Analytics.track('damage_report_upload_confirmed', { ...photo, success: true });
  } else if (outcome.why === 'not confirmed') {
    const { error } = outcome;
    const failure = { rental_id: photo.rental_id, ...failureDetails(error) };
    void Analytics.track('End Rental Upload Confirm Error', failure);
    void Analytics.track('damage_report_upload_failed', { ...photo, error: failureText(error) });
  }
}

export function trackEarlyEndPhoto(rental_id: string, outcome: PhotoOutcome) {
  trackReportPhoto({ rental_id, category: 'early_end_photo' }, outcome);
  if (outcome.arrived) {
    void Analytics.track('early_end_photo_upload_completed', { rental_id, scenario: 'early_end' });
  } else if ('error' in outcome) {
    const { error } = outcome;
    void Analytics.track('Early End Photo Upload Error', { rental_id, ...failureDetails(error) });
    void Analytics.track('early_end_photo_upload_failed', { rental_id, error: failureText(error) });
  }
}

export function trackDamagePhoto(photo: ReportPhoto, source: string, outcome: PhotoOutcome) {
  trackReportPhoto(photo, outcome);
  void Analytics.track('damage_report_photos_uploaded', {
    rental_id: photo.rental_id,
    source,
    damage_photo_uploaded: outcome.arrived,
  });
  if ('error' in outcome) {
    const failure = { ...photo, ...failureDetails(outcome.error) };
    void Analytics.track('Damage Photo Upload Error', failure);
  }
}

export function trackReturnPhoto(photo: ReturnPhoto, outcome: PhotoOutcome) {
  if (outcome.arrived) {
    const upload = { ...photo, image_url: outcome.link, success: true } as const;
    void Analytics.track('end_rental_photo_upload_confirmed', upload);
    return;
  }

  const { rental_id } = photo;
  const error = failureText('error' in outcome ? outcome.error : 'Failed to get upload URL');
  if (outcome.why === 'not confirmed') {
    const message = `Photo upload confirmation failed: ${error}`;
    void Analytics.trackEndRentalError(rental_id, message, 'photo_upload');
    void Analytics.track('end_rental_photo_upload_failed', { ...photo, error });
    const failure = { rental_id, phase: 'hull_photo', ...failureDetails(outcome.error) } as const;
    void Analytics.track('End Rental Upload Confirm Error', failure);
  }
  // Tracked for every failure. A failed confirmation therefore counts twice.
  void Analytics.trackEndRentalError(rental_id, `Photo upload exception: ${error}`, 'photo_upload');
}

export function trackRentalCompleted({ id, hardware, billing, duration }: Rental) {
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
