import { useNavigation } from 'expo-router';
import { useState } from 'react';

import type { EndRentalParams, HullCheckParams } from '@/rental/routes';
import { Analytics } from '@/services/analytics';
import { useHullCheck } from '@/services/hull-check';
import {
  type PhotoUploader,
  type PreparedPhoto,
  usePhotoUploader,
  waitBrieflyFor,
} from '@/services/photos';
import { isRecent, reportPhotos, rentalReports } from '@/services/rental-reports';
import { withTimeout } from '@/services/withTimeout';
import { goHome } from '@/shell/goHome';

import { openReturn } from '../nextScreens';
import {
  type HullCheckEvent,
  trackDamagedHull,
  trackHullPhotoUpload,
  trackSoundHull,
} from './trackHullCheck';

const LONGEST_PREPARATION_MS = 15_000;

/** Saves what the rider has found out about the hull, then opens the dashboard or the return. */
export function useHullCheckSubmission({
  rental_id: rentalId,
  source,
  ...earlyEndReport
}: HullCheckParams) {
  const uploader = usePhotoUploader();
  const navigation = useNavigation();
  const { state, markHullChecked } = useHullCheck();
  const [isBusy, setBusy] = useState(false);
  const check = { rental_id: rentalId, source: source ?? 'unknown' };

  const isOwedSinceStart = source === 'startRental';
  /** A link has opened this check, and neither a ride nor a return is waiting for it. */
  const isStandalone = !isOwedSinceStart && source !== 'endRental';

  /** False if an owed check is made so late that the damage may come from the ride itself. */
  function isBeforeRide() {
    const { pendingHullCheck } = state;
    return isOwedSinceStart && (!pendingHullCheck || isRecent(pendingHullCheck.timestamp));
  }

  async function handleHullPhoto(uri: string) {
    const category = isOwedSinceStart ? 'hull_photo_start' : 'hull_photo_end';
    void Analytics.track('hull_photo_confirmed_no_damage', { ...check, category });
    if (isStandalone) return goHome();

    setBusy(true);
    if (isOwedSinceStart) {
      await uploadStartPhoto(uploader, check, uri);
      await markHullChecked();
    } else {
      // The photo stays on the phone until the rental has ended.
      await reportPhotos.keep({ rentalId, category, uri }, uploader);
      trackSoundHull(check);
    }
    await finish({ noDamageConfirmed: true });
  }

  async function handleDamageReportComplete(uri: string, note: string) {
    trackDamagedHull(check, note);
    setBusy(true);
    const category = isBeforeRide() ? 'damage_photo_start' : 'damage_photo_end';
    await reportPhotos.keep({ rentalId, category, uri, note }, uploader);
    if (isOwedSinceStart) await markHullChecked();
    await finish({ damageNote: note });
  }

  async function finish(result: Partial<EndRentalParams>) {
    setBusy(false);
    // The rider may have gone back meanwhile.
    if (navigation.isFocused()) await openNextScreen(result);
  }

  /** For a hull without damage, if the camera does not work. */
  async function continueWithoutHullPhoto() {
    if (isStandalone) return goHome();
    await saveWithoutPhoto();
    await openNextScreen({ noDamageConfirmed: true });
  }

  /** For a damaged hull, if the camera does not work. */
  async function continueWithoutDamagePhoto() {
    await saveWithoutPhoto();
    // No photo will tell the operator about the damage, so the return reports it in words.
    await openNextScreen(
      isBeforeRide()
        ? { earlyEndReported: true, earlyEndTags: ['equipment_condition'] }
        : { damageNote: 'Damage reported without a photo of it' },
    );
  }

  async function saveWithoutPhoto() {
    if (isOwedSinceStart) await markHullChecked();
    else await reportPhotos.remove({ rentalId, category: 'hull_photo_end' });
  }

  /** Opens the dashboard if the ride can begin, otherwise the return. */
  async function openNextScreen(result: Partial<EndRentalParams>) {
    const endsEarly =
      earlyEndReport.earlyEndReported || (await rentalReports.get(rentalId)).earlyEndReported;
    if (isOwedSinceStart && result.noDamageConfirmed && !endsEarly) return goHome();
    openReturn({
      ...earlyEndReport,
      id: rentalId,
      // A return with the source "startRental" is free.
      source: isBeforeRide() ? 'startRental' : 'endRental',
      damageReportCompleted: true,
      ...result,
    });
  }

  return {
    isBusy,
    handleHullPhoto,
    handleDamageReportComplete,
    continueWithoutHullPhoto,
    continueWithoutDamagePhoto,
    openReturnWithoutResult: () => openReturn({ ...earlyEndReport, id: rentalId, source }),
  };
}

/**
 * Uploads the photo of an undamaged hull at the start of a rental. On a slow network, the upload goes on
 * after this function has returned.
 */
async function uploadStartPhoto(uploader: PhotoUploader, check: HullCheckEvent, uri: string) {
  const taken = { rentalId: check.rental_id, category: 'hull_photo_start', uri } as const;
  const forgetPhoto = await reportPhotos.keep(taken);
  const photo: PreparedPhoto = await withTimeout(
    uploader.prepare(taken),
    LONGEST_PREPARATION_MS,
  ).catch(() => taken);
  trackSoundHull(check, photo);

  const upload = uploader.send(photo).then(outcome => {
    trackHullPhotoUpload(check, photo, outcome);
    if (outcome.arrived) return forgetPhoto();
  });
  await waitBrieflyFor(upload);
}
