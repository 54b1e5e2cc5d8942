import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { useAppTranslation } from '@/localisation';
import { endRentalRoute, hullCheckRoute, type StartRentalCheckParams } from '@/rental/routes';
import { Analytics, failureText } from '@/services/analytics';
import { useHullCheck } from '@/services/hull-check';
import { pause } from '@/services/pause';
import {
  waitBrieflyFor,
  type PhotoUploader,
  type PreparedPhoto,
  usePhotoUploader,
} from '@/services/photos';
import { type RentalReport, rentalReports, reportPhotos } from '@/services/rental-reports';
import { goHome } from '@/shell/goHome';
import { showToast } from '@/shell/toast';

import { getIssueReportingConfig } from '../getIssueReportingConfig';
import { IssueReportingFlow } from '../issue-report/IssueReportingFlow';
import type { IssueReportData } from '../issue-report/useIssueReport';
import { EARLY_END_TAGS } from '../issueReportingConfigs';

/** Time to read why the rental ends, before the return opens. */
const UNSAFE_TOAST_MS = 1_500;

/** Asks about the condition of the unit just unlocked. An unsafe unit is returned at once. */
export function StartRentalCheck({ rental_id, hardware_type }: StartRentalCheckParams) {
  const { t } = useAppTranslation();
  const { state } = useHullCheck();
  /** A kayak's rider also has to check its hull, after this check. */
  const owesHullCheck = state.pendingHullCheck?.rentalGid === rental_id;
  const uploader = usePhotoUploader();
  const navigation = useNavigation();
  const params = { rental_id, hardware_type };

  const trackOpening = useEffectEvent(
    () => void Analytics.track('Pre-Rental Check Opened', params),
  );
  useEffect(() => trackOpening(), []);

  async function handleComplete(check: IssueReportData) {
    const [tag = ''] = check.selectedTags;
    const has_note = check.note !== '';
    void Analytics.track('Pre-Rental Check Submitted', { ...params, tag, has_note });
    if (tag === 'safe_to_go') return goHome();
    if (tag === 'unsafe_to_use') return endUnsafeRental(check);
    return reportDamage(check);
  }

  async function endUnsafeRental(check: IssueReportData) {
    // A return with the source "startRental" is free. Riders who report late have used the kayak: they pay.
    const source = owesHullCheck && !check.isLate ? 'startRental' : 'startRentalCheck';
    const report = { ...toEarlyEndReport(check), source } as const;
    await rentalReports.add(rental_id, report);
    // Without a photo there is nothing to upload: the report itself is sent when the rental ends.
    if (check.photoUri) await waitBrieflyFor(uploadCheck(uploader, params, check));
    // If the rider has left this screen meanwhile, the rental goes on.
    if (!navigation.isFocused()) return;

    void Analytics.track('Pre-Rental Check Unsafe - Auto Cancel', params);
    if (!check.isLate) await tellThatRentalIsFree();
    if (!navigation.isFocused()) return;
    if (owesHullCheck) hullCheckRoute.open({ ...report, rental_id, source: 'startRental' });
    else endRentalRoute.open({ ...report, id: rental_id });
  }

  async function tellThatRentalIsFree() {
    showToast({
      type: 'error',
      position: 'top',
      visibilityTime: 4_000,
      title: t('issueReporting.startIssue.toast.unsafeReported'),
    });
    await pause(UNSAFE_TOAST_MS);
  }

  async function reportDamage(check: IssueReportData) {
    const hasArrived = await waitBrieflyFor(uploadCheck(uploader, params, check));
    if (!navigation.isFocused()) return;
    showToast({
      type: hasArrived ? 'success' : 'error',
      position: 'top',
      visibilityTime: 3_000,
      title: hasArrived
        ? t('issueReporting.startIssue.toast.damageReported')
        : t('endRental.toast.error.uploadingPhoto'),
    });
    // The dashboard would open the hull check too, but with a toast that replaces this one.
    if (owesHullCheck) hullCheckRoute.open({ rental_id, source: 'startRental' });
    else goHome();
  }

  function handleCancel() {
    void Analytics.track('Pre-Rental Check Cancelled', params);
    goHome();
  }

  function handleAbandoned() {
    // Close the camera: the rider is already using the unit, and could take it for the return's camera.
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
      onAbandoned={handleAbandoned}
    />
  );
}

const toEarlyEndReport = ({ note, isLate, durationAtReport }: IssueReportData): RentalReport => ({
  noCharge: !isLate,
  earlyEndReported: true,
  earlyEndTags: [EARLY_END_TAGS.EQUIPMENT_CONDITION],
  earlyEndNote: note,
  earlyEndDuration: durationAtReport,
});

/** Returns whether the server has the photo and the note. */
async function uploadCheck(
  uploader: PhotoUploader,
  { rental_id, hardware_type }: StartRentalCheckParams,
  { selectedTags: [tag = ''], note, photoUri: uri }: IssueReportData,
) {
  const report = { rentalId: rental_id, category: `start_issue_${tag}`, note } as const;
  if (!uri) {
    // The request for an upload URL also hands over the note.
    await uploader.requestUploadUrl(report);
    return true;
  }

  const forgetPhoto = await reportPhotos.keep({ ...report, uri });
  let photo: PreparedPhoto;
  try {
    photo = await uploader.prepare({ ...report, uri });
  } catch (error) {
    const failure = { rental_id, hardware_type, tag, error: failureText(error) };
    void Analytics.track('Pre-Rental Check Photo Upload Failed', failure);
    return false;
  }
  const { arrived } = await uploader.send(photo);
  if (arrived) await forgetPhoto();
  return arrived;
}
