import { router, useNavigation } from 'expo-router';
import { useState } from 'react';

import { useAppTranslation } from '@/localisation';
import { Analytics, failureDetails, failureText } from '@/services/analytics';
import { waitBrieflyFor, usePhotoUploader, type PhotoOutcome } from '@/services/photos';
import { reportPhotos } from '@/services/rental-reports';
import { goHome } from '@/shell/goHome';
import { showToast } from '@/shell/toast';

export type StepLock = 'Noke' | 'Swing' | 'THandle';

type Options = { lock: StepLock; rentalId: string; isMidRental: boolean };

/** Uploads the photo of what a locker holds, and then leaves the screen. */
export function useLockerPhoto({ lock, rentalId, isMidRental }: Options) {
  const { t } = useAppTranslation();
  const photos = usePhotoUploader();
  const navigation = useNavigation();
  const [photo, setPhoto] = useState<string>();
  const [isBusy, setBusy] = useState(false);

  function leaveScreen() {
    if (isMidRental) {
      router.replace({ pathname: '/rentalDetails/active/[id]', params: { id: rentalId } });
    } else {
      goHome();
    }
  }

  async function uploadAndLeave(uri: string) {
    setPhoto(uri);
    setBusy(true);
    // Despite their names, these categories are for lockers with any lock.
    const category = isMidRental ? 'noke_mid_rental' : 'noke_start_rental';
    const newPhoto = { rentalId, category, uri } as const;
    const forgetPhoto = await reportPhotos.keep(newPhoto);
    const prepared = await waitBrieflyFor(photos.prepare(newPhoto));
    if (!prepared?.uploadUrl) {
      setBusy(false);
      showToast({ type: 'error', title: t('endRental.toast.error.uploadingPhoto') });
      return;
    }
    // The rider waits for the upload only for a while. After that it goes on in the background.
    await waitBrieflyFor(
      photos.send(prepared).then(outcome => {
        trackUpload(lock, rentalId, outcome);
        if (outcome.arrived) return forgetPhoto();
      }),
    );
    // A rider who has opened another screen stays there, and finds the photo when coming back.
    if (navigation.isFocused()) leaveScreen();
    else setBusy(false);
  }

  return { photo, isBusy, uploadAndLeave, leaveScreen };
}

function trackUpload(lock: StepLock, rental_id: string, outcome: PhotoOutcome) {
  // Never called for a T-handle, whose list of steps has no photo.
  const source = lock === 'Noke' ? 'noke' : 'swing';
  const photo = { rental_id, category: source, source };
  if (outcome.arrived) {
    void Analytics.track(`${source}_photo`, { ...photo, success: true });
    return;
  }
  if (outcome.why === 'no upload URL') return;

  const failure = { rental_id, ...failureDetails(outcome.error) };
  if (outcome.why === 'not confirmed') {
    void Analytics.track(`${lock} Upload Confirm Error`, failure);
    void Analytics.track(`${source}_photo`, { ...photo, error: failureText(outcome.error) });
  }
  void Analytics.track(`${lock} Photo Upload Error`, failure);
}
