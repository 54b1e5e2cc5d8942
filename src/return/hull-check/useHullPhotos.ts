import { useNavigation } from 'expo-router';
import { useState } from 'react';

import { earlyEndOf, type EndRentalParams, type ReportIssueParams } from '@/rental/routes';
import { Analytics } from '@/services/analytics';
import { useRentalFlow } from '@/services/damage-report';
import { inTime } from '@/services/inTime';
import { forAWhile, type PreparedPhoto, type RentalPhoto, usePhotos } from '@/services/photos';
import { goHome } from '@/shell/goHome';
import { showErrorToast } from '@/shell/toast';

import { beginReturn } from '../beginReturn';
import { trackHullPhoto } from './trackHullPhoto';

const LONGEST_PREPARATION_MS = 15_000;

/** What becomes of the photos of a hull, and where the rider goes with them. */
export function useHullPhotos(params: ReportIssueParams) {
  const { rental_id: rentalId, source = 'unknown' } = params;
  const photos = usePhotos();
  const navigation = useNavigation();
  const { markDamageReportCompleted } = useRentalFlow();
  const [isBusy, setBusy] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  const isStart = source === 'startRental';
  const facts = { rental_id: rentalId, source };
  const backToReturn = { id: rentalId, source, ...earlyEndOf(params) };

  /** Nothing when the rider is to try again: only at the end of a ride, and only once. */
  async function prepare(photo: RentalPhoto): Promise<PreparedPhoto | undefined> {
    try {
      return await inTime(photos.prepare(photo), LONGEST_PREPARATION_MS);
    } catch (error) {
      if (isStart || hasFailed) return photo;
      setHasFailed(true);
      showErrorToast(error);
      return undefined;
    }
  }

  async function handleHullPhoto(uri: string) {
    const category = isStart ? 'hull_photo_start' : 'hull_photo_end';
    void Analytics.track('hull_photo_confirmed_no_damage', { ...facts, category });
    // Nobody waits for this photo.
    if (!isStart && source !== 'endRental') return goHome();

    setBusy(true);
    const photo = await prepare({ rentalId, uri, category });
    if (photo) await finishCheck(photo);
    setBusy(false);
  }

  async function finishCheck(photo: PreparedPhoto) {
    const { uri, uploadUrl, imageId, category } = photo;
    void Analytics.track('hull_check_completed', {
      ...facts,
      has_damage: false,
      image_id: imageId,
      photo_uploaded: Boolean(uploadUrl),
    });
    if (isStart) {
      await forAWhile(photos.send(photo).then(outcome => trackHullPhoto(facts, photo, outcome)));
      await markDamageReportCompleted();
    }
    // The rider has gone back meanwhile.
    if (!navigation.isFocused()) return;
    goOn({
      noDamageConfirmed: true,
      ...(!isStart && {
        reportPhotoURL: uploadUrl,
        compressedReportPhotoURL: uri,
        reportPhotoId: imageId,
        reportPhotoCategory: category,
      }),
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
    const category = isStart ? 'damage_photo_start' : 'damage_photo_end';
    const photo = await prepare({ rentalId, uri, category, note });
    setBusy(false);
    if (!photo || !navigation.isFocused()) return;

    const { uploadUrl, imageId } = photo;
    const damage_photo_uploaded = Boolean(uploadUrl);
    void Analytics.track('damage_report_photos_uploaded', { ...facts, damage_photo_uploaded });
    if (isStart) await markDamageReportCompleted();
    goOn({
      damagePhotoUrl: uploadUrl,
      compressedDamagePhoto: photo.uri,
      damagePhotoId: imageId,
      damagePhotoCategory: category,
      damageNote: note,
    });
  }

  /** For a rider whose camera does not work. */
  async function goOnWithoutPhoto(found: 'sound' | 'damaged') {
    const noDamageConfirmed = found === 'sound';
    if (noDamageConfirmed && !isStart && source !== 'endRental') return goHome();
    if (isStart) await markDamageReportCompleted();
    goOn({ noDamageConfirmed });
  }

  function goOn(result: Partial<EndRentalParams>) {
    if (isStart && result.noDamageConfirmed && !params.earlyEndReported) return goHome();
    beginReturn({ ...backToReturn, damageReportCompleted: true, ...result });
  }

  return {
    isBusy,
    handleHullPhoto,
    handleDamageReportComplete,
    goOnWithoutPhoto,
    /** The return begins anew, without anything from here. */
    cancelReturn: () => beginReturn(backToReturn),
  };
}
