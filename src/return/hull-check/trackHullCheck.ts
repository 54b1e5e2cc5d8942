import { Analytics, failureDetails, failureText } from '@/services/analytics';
import type { PhotoOutcome, PreparedPhoto } from '@/services/photos';

export type HullCheckEvent = { rental_id: string; source: string };

/** For a hull without damage. Its photo counts as uploaded once it has an upload URL. */
export function trackSoundHull(check: HullCheckEvent, photo?: PreparedPhoto) {
  void Analytics.track('hull_check_completed', {
    ...check,
    has_damage: false,
    image_id: photo?.imageId,
    photo_uploaded: Boolean(photo?.uploadUrl),
  });
}

export function trackDamagedHull(check: HullCheckEvent, note: string) {
  void Analytics.track('damage_report_completed', {
    ...check,
    has_note: note !== '',
    note_length: note.length,
    has_damage_photo: true,
  });
}

export function trackHullPhotoUpload(
  check: HullCheckEvent,
  { category = '' }: PreparedPhoto,
  outcome: PhotoOutcome,
) {
  const upload = { ...check, category };
  if (outcome.arrived) {
    void Analytics.track('hull_photo_upload_confirmed', { ...upload, success: true });
  } else if (outcome.why !== 'no upload URL') {
    const { error, why } = outcome;
    const failure = { rental_id: check.rental_id, ...failureDetails(error) };
    void Analytics.track('Report Issue Photo Upload Error', failure);
    if (why === 'not sent') return;
    void Analytics.track('Report Issue Upload Confirm Error', failure);
    void Analytics.track('hull_photo_upload_failed', { ...upload, error: failureText(error) });
  }
}
