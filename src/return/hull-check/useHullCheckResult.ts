import { useNavigation } from 'expo-router';
import { useState } from 'react';

import type { EndRentalParams, HullCheckParams } from '@/rental/routes';
import { Analytics } from '@/services/analytics';
import { useHullCheck } from '@/services/hull-check';
import { waitBrieflyFor, type PreparedPhoto, usePhotoUploader } from '@/services/photos';
import { isRecent, reportPhotos, rentalReports } from '@/services/rental-reports';
import { withTimeout } from '@/services/withTimeout';
import { goHome } from '@/shell/goHome';

import { openReturn } from '../nextScreens';
import { trackDamagedHull, trackHullPhotoUpload, trackSoundHull } from './trackHullCheck';

const LONGEST_PREPARATION_MS = 15_000;

/** Saves what a hull check has found, then opens the dashboard or the return. */
export function useHullCheckResult({
  rental_id: rentalId,
  source,
  ...earlyEndReport
}: HullCheckParams) {
  const photoStore = usePhotoUploader();
  const navigation = useNavigation();
  const { state, markHullChecked } = useHullCheck();
  const [isBusy, setBusy] = useState(false);
  const facts = { rental_id: rentalId, source: source ?? 'unknown' };

  const isStart = source === 'startRental';
  /** Opened by a link from outside the app. No ride waits for this check, so a sound hull leads home. */
  const isStandalone = !isStart && source !== 'endRental';

  /** An owed check may be made hours after the start: the damage it finds may then come from the ride. */
  function isBeforeRide() {
    const { pendingHullCheck } = state;
    return isStart && (!pendingHullCheck || isRecent(pendingHullCheck.timestamp));
  }

  async function handleHullPhoto(uri: string) {
    const category = isStart ? 'hull_photo_start' : 'hull_photo_end';
    void Analytics.track('hull_photo_confirmed_no_damage', { ...facts, category });
    if (isStandalone) return goHome();

    setBusy(true);
    if (isStart) await uploadStartPhoto(uri);
    else await keepReturnPhoto(uri);
    setBusy(false);
    // The rider may have gone back meanwhile.
    if (navigation.isFocused()) await openNextScreen({ noDamageConfirmed: true });
  }

  async function uploadStartPhoto(uri: string) {
    const taken = { rentalId, category: 'hull_photo_start', uri } as const;
    const forgetPhoto = await reportPhotos.keep(taken);
    const photo: PreparedPhoto = await withTimeout(
      photoStore.prepare(taken),
      LONGEST_PREPARATION_MS,
    ).catch(() => taken);
    trackSoundHull(facts, photo);
    await waitBrieflyFor(
      photoStore.send(photo).then(outcome => {
        trackHullPhotoUpload(facts, photo, outcome);
        if (outcome.arrived) return forgetPhoto();
      }),
    );
    await markHullChecked();
  }

  /** The photo stays on the phone until the rental has ended. */
  async function keepReturnPhoto(uri: string) {
    await reportPhotos.keep({ rentalId, category: 'hull_photo_end', uri }, photoStore);
    trackSoundHull(facts);
  }

  async function handleDamageReportComplete(uri: string, note: string) {
    trackDamagedHull(facts, note);
    setBusy(true);
    const category = isBeforeRide() ? 'damage_photo_start' : 'damage_photo_end';
    await reportPhotos.keep({ rentalId, category, uri, note }, photoStore);
    if (isStart) await markHullChecked();
    setBusy(false);
    if (navigation.isFocused()) await openNextScreen({ damageNote: note });
  }

  /** For riders with a sound hull, but a broken camera. */
  async function continueWithoutHullPhoto() {
    if (isStandalone) return goHome();
    await finishWithoutPhoto();
    await openNextScreen({ noDamageConfirmed: true });
  }

  /** For riders with a damaged hull and a broken camera. */
  async function continueWithoutDamagePhoto() {
    await finishWithoutPhoto();
    // No photo will tell the operator about the damage, so the return reports it in words.
    await openNextScreen(
      isBeforeRide()
        ? { earlyEndReported: true, earlyEndTags: ['equipment_condition'] }
        : { damageNote: 'Damage reported without a photo of it' },
    );
  }

  async function finishWithoutPhoto() {
    if (isStart) await markHullChecked();
    else await reportPhotos.remove({ rentalId, category: 'hull_photo_end' });
  }

  /** Opens the dashboard if the ride can begin, otherwise the return. */
  async function openNextScreen(result: Partial<EndRentalParams>) {
    const endsEarly =
      earlyEndReport.earlyEndReported || (await rentalReports.get(rentalId)).earlyEndReported;
    if (isStart && result.noDamageConfirmed && !endsEarly) return goHome();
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
