import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { useAppTranslation } from '@/localisation';
import { endRentalRoute, hullCheckRoute, type StartRentalCheckParams } from '@/rental/routes';
import { Analytics, failureText } from '@/services/analytics';
import { useHullCheck } from '@/services/hull-check';
import { pause } from '@/services/pause';
import { type PreparedPhoto, usePhotoUploader, waitBrieflyFor } from '@/services/photos';
import { type RentalReport, rentalReports, reportPhotos } from '@/services/rental-reports';
import { goHome } from '@/shell/goHome';
import { showToast } from '@/shell/toast';

import { getIssueReportingConfig } from '../getIssueReportingConfig';
import { type IssueReportData, IssueReportingFlow } from '../issue-report/IssueReportingFlow';
import { EARLY_END_TAGS } from '../issueReportingConfigs';

/** Long enough to read why the ride ends before it begins. */
const NOTICE_MS = 1_500;

/** How does the unit look that was just unlocked? An unsafe one leads to the end of the rental. */
export function StartRentalCheck({ rental_id, hardware_type }: StartRentalCheckParams) {
  const { t } = useAppTranslation();
  const { state } = useHullCheck();
  // A kayak's rider still owes the check of its hull, and goes on from there.
  const owesHullCheck = state.pendingHullCheck?.rentalGid === rental_id;
  const photos = usePhotoUploader();
  const navigation = useNavigation();
  const facts = { rental_id, hardware_type };

  const trackOpening = useEffectEvent(() => void Analytics.track('Pre-Rental Check Opened', facts));
  useEffect(() => trackOpening(), []);

  async function handleComplete(check: IssueReportData) {
    const { selectedTags, note, photoUri, isLate } = check;
    const [tag = ''] = selectedTags;
    const has_note = note !== '';
    void Analytics.track('Pre-Rental Check Submitted', { ...facts, tag, has_note });
    if (tag === 'safe_to_go') return goHome();

    const isUnsafe = tag === 'unsafe_to_use';
    const source = owesHullCheck && !isLate ? 'startRental' : 'startRentalCheck';
    const report = { ...unsafe(check), source } as const;
    if (isUnsafe) await rentalReports.add(rental_id, report);

    // Without a photo, what is unsafe is told with the end of the ride alone.
    const hasArrived =
      (photoUri || !isUnsafe) && (await waitBrieflyFor(storeReport(tag, note, photoUri)));
    // The rider has gone on meanwhile, and the rental goes on too.
    if (!navigation.isFocused()) return;
    if (isUnsafe) {
      void Analytics.track('Pre-Rental Check Unsafe - Auto Cancel', facts);
      if (!isLate) {
        showToast({
          type: 'error',
          position: 'top',
          visibilityTime: 4_000,
          title: t('issueReporting.startIssue.toast.unsafeReported'),
        });
        await pause(NOTICE_MS);
      }
      if (navigation.isFocused()) endRide(report);
      return;
    }

    showToast({
      type: hasArrived ? 'success' : 'error',
      position: 'top',
      visibilityTime: 3_000,
      title: hasArrived
        ? t('issueReporting.startIssue.toast.damageReported')
        : t('endRental.toast.error.uploadingPhoto'),
    });
    // Led there from the dashboard, the rider would be told of the check in place of the photo.
    if (owesHullCheck) hullCheckRoute.open({ rental_id, source: 'startRental' });
    else goHome();
  }

  async function storeReport(tag: string, note: string, uri?: string) {
    const words = { rentalId: rental_id, category: `start_issue_${tag}`, note } as const;
    // Where the camera does not work, they travel with the request for a photo's address.
    if (!uri) return photos.askForAddress(words).then(() => true);

    const taken = { ...words, uri };
    const forgetPhoto = await reportPhotos.set(taken);
    let photo: PreparedPhoto;
    try {
      photo = await photos.prepare(taken);
    } catch (error) {
      const failure = { ...facts, tag, error: failureText(error) };
      void Analytics.track('Pre-Rental Check Photo Upload Failed', failure);
      return false;
    }
    const { arrived } = await photos.send(photo);
    if (arrived) await forgetPhoto();
    return arrived;
  }

  function endRide(report: RentalReport) {
    if (owesHullCheck) hullCheckRoute.open({ ...report, rental_id, source: 'startRental' });
    else endRentalRoute.open({ ...report, id: rental_id });
  }

  function handleCancel() {
    void Analytics.track('Pre-Rental Check Cancelled', facts);
    goHome();
  }

  /** Who has ridden off with the phone in the pocket would take this for the return. */
  function handleLate() {
    if (navigation.isFocused()) goHome();
  }

  return (
    <IssueReportingFlow
      config={getIssueReportingConfig('start_issue', hardware_type)}
      rentalId={rental_id}
      hardwareType={hardware_type}
      source="startRental"
      onComplete={handleComplete}
      onCancel={handleCancel}
      onLate={handleLate}
    />
  );
}

const unsafe = ({ note, isLate, durationAtReport }: IssueReportData): RentalReport => ({
  noCharge: !isLate,
  earlyEndReported: true,
  earlyEndTags: [EARLY_END_TAGS.EQUIPMENT_CONDITION],
  earlyEndNote: note,
  earlyEndDuration: durationAtReport,
});
