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
import { trackHullPhoto } from './trackHullPhoto';

const LONGEST_PREPARATION_MS = 15_000;

/** Saves what a hull check has found, then opens the dashboard or the return. */
export function useHullCheckResult({ rental_id: rentalId, source, ...earlyEnd }: HullCheckParams) {
  const photoStore = usePhotoUploader();
  const navigation = useNavigation();
  const { state, markHullChecked } = useHullCheck();
  const [isBusy, setBusy] = useState(false);

  const isStart = source === 'startRental';
  const isReturn = source === 'endRental';
  const { pendingHullCheck } = state;
  /** An owed check may be made hours after the start: the damage it finds may then come from the ride. */
  const isBeforeRide = () => isStart && (!pendingHullCheck || isRecent(pendingHullCheck.timestamp));
  const facts = { rental_id: rentalId, source: source ?? 'unknown' };

  async function handleHullPhoto(uri: string) {
    const category = isStart ? 'hull_photo_start' : 'hull_photo_end';
    void Analytics.track('hull_photo_confirmed_no_damage', { ...facts, category });
    if (!isStart && !isReturn) return goHome();

    setBusy(true);
    if (isStart) await uploadStartPhoto(uri);
    else {
      await reportPhotos.set({ rentalId, category: 'hull_photo_end', uri }, photoStore);
      trackCheckCompleted();
    }
    setBusy(false);
    // The rider may have gone back meanwhile.
    if (navigation.isFocused()) await openNextScreen({ noDamageConfirmed: true });
  }

  /** Uploads the photo at once. Those of a return stay on the phone until the rental has ended. */
  async function uploadStartPhoto(uri: string) {
    const taken = { rentalId, category: 'hull_photo_start', uri } as const;
    const forgetPhoto = await reportPhotos.set(taken);
    const photo: PreparedPhoto = await withTimeout(
      photoStore.prepare(taken),
      LONGEST_PREPARATION_MS,
    ).catch(() => taken);
    trackCheckCompleted(photo);
    await waitBrieflyFor(
      photoStore.send(photo).then(outcome => {
        trackHullPhoto(facts, photo, outcome);
        if (outcome.arrived) return forgetPhoto();
      }),
    );
    await markHullChecked();
  }

  function trackCheckCompleted({ uploadUrl, imageId }: Partial<PreparedPhoto> = {}) {
    void Analytics.track('hull_check_completed', {
      ...facts,
      has_damage: false,
      image_id: imageId,
      photo_uploaded: Boolean(uploadUrl),
    });
  }

  async function handleDamageReportComplete(uri: string, note: string) {
    void Analytics.track('damage_report_completed', {
      ...facts,
      has_note: note !== '',
      note_length: note.length,
      has_damage_photo: true,
    });
    setBusy(true);
    const category = isBeforeRide() ? 'damage_photo_start' : 'damage_photo_end';
    await reportPhotos.set({ rentalId, category, uri, note }, photoStore);
    if (isStart) await markHullChecked();
    setBusy(false);
    if (navigation.isFocused()) await openNextScreen({ damageNote: note });
  }

  /** For riders whose camera does not work. */
  async function continueWithoutPhoto(hull: 'sound' | 'damaged') {
    if (hull === 'sound' && !isStart && !isReturn) return goHome();
    if (isStart) await markHullChecked();
    // Without a `uri` this removes the photo of an earlier check.
    else await reportPhotos.set({ rentalId, category: 'hull_photo_end' });
    if (hull === 'sound') return openNextScreen({ noDamageConfirmed: true });
    // No photo will tell the operator about the damage, so the request that ends the rental does.
    await openNextScreen(
      isBeforeRide()
        ? { earlyEndReported: true, earlyEndTags: ['equipment_condition'] }
        : { damageNote: 'Damage reported without a photo of it' },
    );
  }

  /** The dashboard, if the ride can begin. Otherwise the return. */
  async function openNextScreen(result: Partial<EndRentalParams>) {
    const endsEarly =
      earlyEnd.earlyEndReported || (await rentalReports.get(rentalId)).earlyEndReported;
    if (isStart && result.noDamageConfirmed && !endsEarly) return goHome();
    openReturn({
      ...earlyEnd,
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
    continueWithoutPhoto,
    /** Leaves the check without a result. */
    backToReturn: () => openReturn({ ...earlyEnd, id: rentalId, source }),
  };
}
