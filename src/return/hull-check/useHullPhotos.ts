import { useNavigation } from 'expo-router';
import { useState } from 'react';

import type { EndRentalParams, HullCheckParams } from '@/rental/routes';
import { Analytics } from '@/services/analytics';
import { useHullCheck } from '@/services/hull-check';
import { inTime } from '@/services/inTime';
import { type PreparedPhoto, usePhotoUploader, waitBrieflyFor } from '@/services/photos';
import { isRecent, reportPhotos, rentalReports } from '@/services/rental-reports';
import { goHome } from '@/shell/goHome';

import { beginReturn } from '../nextScreens';
import { trackHullPhoto } from './trackHullPhoto';

const LONGEST_PREPARATION_MS = 15_000;

/** What becomes of the photos of a hull, and where the rider goes with them. */
export function useHullPhotos({ rental_id: rentalId, source, ...returned }: HullCheckParams) {
  const photos = usePhotoUploader();
  const navigation = useNavigation();
  const { state, markHullChecked } = useHullCheck();
  const [isBusy, setBusy] = useState(false);

  const isStart = source === 'startRental';
  const { pendingHullCheck: owed } = state;
  /** Who has paddled for hours before looking has not found it at the start. */
  const isFoundAtStart = () => isStart && (!owed || isRecent(owed.timestamp));
  const facts = { rental_id: rentalId, source: source ?? 'unknown' };

  async function handleHullPhoto(uri: string) {
    const category = isStart ? 'hull_photo_start' : 'hull_photo_end';
    void Analytics.track('hull_photo_confirmed_no_damage', { ...facts, category });
    // Nobody waits for this photo.
    if (!isStart && source !== 'endRental') return goHome();

    setBusy(true);
    if (isStart) await sendStartPhoto(uri);
    else {
      await reportPhotos.set({ rentalId, category: 'hull_photo_end', uri }, photos);
      trackCheck();
    }
    setBusy(false);
    // The rider may have gone back meanwhile.
    if (navigation.isFocused()) await goOn({ noDamageConfirmed: true });
  }

  /** The ride begins, so this one does not wait for its end. */
  async function sendStartPhoto(uri: string) {
    const kept = { rentalId, category: 'hull_photo_start', uri } as const;
    const forgetPhoto = await reportPhotos.set(kept);
    const taken: PreparedPhoto = kept;
    const photo = await inTime(photos.prepare(taken), LONGEST_PREPARATION_MS).catch(() => taken);
    trackCheck(photo);
    await waitBrieflyFor(
      photos.send(photo).then(outcome => {
        trackHullPhoto(facts, photo, outcome);
        if (outcome.arrived) return forgetPhoto();
      }),
    );
    await markHullChecked();
  }

  function trackCheck({ uploadUrl, imageId }: Partial<PreparedPhoto> = {}) {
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
    const category = isFoundAtStart() ? 'damage_photo_start' : 'damage_photo_end';
    await reportPhotos.set({ rentalId, category, uri, note }, photos);
    if (isStart) await markHullChecked();
    setBusy(false);
    if (navigation.isFocused()) await goOn({ damageNote: note });
  }

  /** For a rider whose camera does not work. */
  async function goOnWithoutPhoto(found: 'sound' | 'damaged') {
    if (found === 'sound' && !isStart && source !== 'endRental') return goHome();
    if (isStart) await markHullChecked();
    else await reportPhotos.set({ rentalId, category: 'hull_photo_end' });
    if (found === 'sound') return goOn({ noDamageConfirmed: true });
    // Nobody else would hear of a damage that has no photo.
    await goOn(
      isFoundAtStart()
        ? { earlyEndReported: true, earlyEndTags: ['equipment_condition'] }
        : { damageNote: 'Damage reported without a photo of it' },
    );
  }

  async function goOn(result: Partial<EndRentalParams>) {
    const endsEarly =
      returned.earlyEndReported || (await rentalReports.get(rentalId)).earlyEndReported;
    if (isStart && result.noDamageConfirmed && !endsEarly) return goHome();
    beginReturn({
      ...returned,
      id: rentalId,
      // Who comes from the start is not charged.
      source: isFoundAtStart() ? 'startRental' : 'endRental',
      damageReportCompleted: true,
      ...result,
    });
  }

  return {
    isBusy,
    handleHullPhoto,
    handleDamageReportComplete,
    goOnWithoutPhoto,
    /** The return begins anew, without anything from here. */
    cancelReturn: () => beginReturn({ ...returned, id: rentalId, source }),
  };
}
