import { useNavigation } from 'expo-router';
import { useState } from 'react';

import type { EndRentalParams, HullCheckParams } from '@/rental/routes';
import { Analytics } from '@/services/analytics';
import { useHullCheck } from '@/services/hull-check';
import { usePhotoUploader } from '@/services/photos';
import { isRecent, reportPhotos, rentalReports } from '@/services/rental-reports';
import { goHome } from '@/shell/goHome';

import { openReturn } from '../nextScreens';
import { trackDamagedHull, trackSoundHull } from './trackHullCheck';
import { uploadStartPhoto } from './uploadStartPhoto';

/** Saves what the rider has found out about the hull, then opens the dashboard or the return. */
export function useHullCheckSubmission({
  rental_id: rentalId,
  source,
  ...earlyEndReport
}: HullCheckParams) {
  const photoStore = usePhotoUploader();
  const navigation = useNavigation();
  const { state, markHullChecked } = useHullCheck();
  const [isBusy, setBusy] = useState(false);
  const check = { rental_id: rentalId, source: source ?? 'unknown' };

  const isAtStart = source === 'startRental';
  /** A link has opened this check, and neither a ride nor a return is waiting for it. */
  const isStandalone = !isAtStart && source !== 'endRental';

  /** An owed check may be made hours after the start: the damage it finds may then come from the ride. */
  function isBeforeRide() {
    const { pendingHullCheck } = state;
    return isAtStart && (!pendingHullCheck || isRecent(pendingHullCheck.timestamp));
  }

  async function handleHullPhoto(uri: string) {
    const category = isAtStart ? 'hull_photo_start' : 'hull_photo_end';
    void Analytics.track('hull_photo_confirmed_no_damage', { ...check, category });
    if (isStandalone) return goHome();

    setBusy(true);
    if (isAtStart) {
      await uploadStartPhoto(photoStore, check, uri);
      await markHullChecked();
    } else {
      // The photo stays on the phone until the rental has ended.
      await reportPhotos.keep({ rentalId, category, uri }, photoStore);
      trackSoundHull(check);
    }
    await finish({ noDamageConfirmed: true });
  }

  async function handleDamageReportComplete(uri: string, note: string) {
    trackDamagedHull(check, note);
    setBusy(true);
    const category = isBeforeRide() ? 'damage_photo_start' : 'damage_photo_end';
    await reportPhotos.keep({ rentalId, category, uri, note }, photoStore);
    if (isAtStart) await markHullChecked();
    await finish({ damageNote: note });
  }

  async function finish(result: Partial<EndRentalParams>) {
    setBusy(false);
    // The rider may have gone back meanwhile.
    if (navigation.isFocused()) await openNextScreen(result);
  }

  /** For riders with a sound hull, but a broken camera. */
  async function continueWithoutHullPhoto() {
    if (isStandalone) return goHome();
    await saveWithoutPhoto();
    await openNextScreen({ noDamageConfirmed: true });
  }

  /** For riders with a damaged hull and a broken camera. */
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
    if (isAtStart) await markHullChecked();
    else await reportPhotos.remove({ rentalId, category: 'hull_photo_end' });
  }

  /** Opens the dashboard if the ride can begin, otherwise the return. */
  async function openNextScreen(result: Partial<EndRentalParams>) {
    const endsEarly =
      earlyEndReport.earlyEndReported || (await rentalReports.get(rentalId)).earlyEndReported;
    if (isAtStart && result.noDamageConfirmed && !endsEarly) return goHome();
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
