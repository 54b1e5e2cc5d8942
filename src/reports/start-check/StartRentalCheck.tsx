import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { useAppTranslation } from '@/localisation';
import { endRentalRoute, hullCheckRoute, type StartRentalCheckParams } from '@/rental/routes';
import { Analytics, failureText } from '@/services/analytics';
import { useHullCheck } from '@/services/hull-check';
import { pause } from '@/services/pause';
import { waitBrieflyFor, type PreparedPhoto, usePhotoUploader } from '@/services/photos';
import { type RentalReport, rentalReports, reportPhotos } from '@/services/rental-reports';
import { goHome } from '@/shell/goHome';
import { showToast } from '@/shell/toast';

import { getIssueReportingConfig } from '../getIssueReportingConfig';
import { type IssueReportData, IssueReportingFlow } from '../issue-report/IssueReportingFlow';
import { EARLY_END_TAGS } from '../issueReportingConfigs';

/** Time to read why the rental ends, before the return opens. */
const UNSAFE_TOAST_MS = 1_500;

/** Asks how a unit looks that was just unlocked. An unsafe one has to be returned at once. */
export function StartRentalCheck({ rental_id, hardware_type }: StartRentalCheckParams) {
  const { t } = useAppTranslation();
  const { state } = useHullCheck();
  /** Riders of a kayak also have to check its hull, after this check. */
  const owesHullCheck = state.pendingHullCheck?.rentalGid === rental_id;
  const photoStore = usePhotoUploader();
  const navigation = useNavigation();
  const facts = { rental_id, hardware_type };

  const trackOpening = useEffectEvent(() => void Analytics.track('Pre-Rental Check Opened', facts));
  useEffect(() => trackOpening(), []);

  async function handleComplete(check: IssueReportData) {
    const [tag = ''] = check.selectedTags;
    const has_note = check.note !== '';
    void Analytics.track('Pre-Rental Check Submitted', { ...facts, tag, has_note });
    if (tag === 'safe_to_go') return goHome();
    if (tag === 'unsafe_to_use') return endUnsafeRental(check);
    return reportDamage(check);
  }

  async function endUnsafeRental(check: IssueReportData) {
    const source = owesHullCheck && !check.isLate ? 'startRental' : 'startRentalCheck';
    const report = { ...earlyEndReport(check), source } as const;
    await rentalReports.add(rental_id, report);
    // Without a photo there is nothing to upload: the report itself is sent when the rental ends.
    if (check.photoUri) await waitBrieflyFor(uploadCheck(check));
    // A rider who has left this screen meanwhile goes on with the rental.
    if (!navigation.isFocused()) return;

    void Analytics.track('Pre-Rental Check Unsafe - Auto Cancel', facts);
    if (!check.isLate) await tellThatRentalEnds();
    if (!navigation.isFocused()) return;
    if (owesHullCheck) hullCheckRoute.open({ ...report, rental_id, source: 'startRental' });
    else endRentalRoute.open({ ...report, id: rental_id });
  }

  async function tellThatRentalEnds() {
    showToast({
      type: 'error',
      position: 'top',
      visibilityTime: 4_000,
      title: t('issueReporting.startIssue.toast.unsafeReported'),
    });
    await pause(UNSAFE_TOAST_MS);
  }

  async function reportDamage(check: IssueReportData) {
    const hasArrived = await waitBrieflyFor(uploadCheck(check));
    if (!navigation.isFocused()) return;
    showToast({
      type: hasArrived ? 'success' : 'error',
      position: 'top',
      visibilityTime: 3_000,
      title: hasArrived
        ? t('issueReporting.startIssue.toast.damageReported')
        : t('endRental.toast.error.uploadingPhoto'),
    });
    // The dashboard would lead to the hull check too, but with a toast that replaces this one.
    if (owesHullCheck) hullCheckRoute.open({ rental_id, source: 'startRental' });
    else goHome();
  }

  /** Returns whether the server has the photo and the note. */
  async function uploadCheck({ selectedTags: [tag = ''], note, photoUri: uri }: IssueReportData) {
    const category = `start_issue_${tag}` as const;
    // Without a photo, the note travels with the request for an upload address.
    if (!uri) {
      return photoStore.requestUploadUrl({ rentalId: rental_id, category, note }).then(() => true);
    }

    const taken = { rentalId: rental_id, category, note, uri };
    const forgetPhoto = await reportPhotos.keep(taken);
    let photo: PreparedPhoto;
    try {
      photo = await photoStore.prepare(taken);
    } catch (error) {
      const failure = { ...facts, tag, error: failureText(error) };
      void Analytics.track('Pre-Rental Check Photo Upload Failed', failure);
      return false;
    }
    const { arrived } = await photoStore.send(photo);
    if (arrived) await forgetPhoto();
    return arrived;
  }

  function handleCancel() {
    void Analytics.track('Pre-Rental Check Cancelled', facts);
    goHome();
  }

  /** Riders who have ridden off meanwhile would take the check's camera for that of the return. */
  function handleAbandoned() {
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

const earlyEndReport = ({ note, isLate, durationAtReport }: IssueReportData): RentalReport => ({
  noCharge: !isLate,
  earlyEndReported: true,
  earlyEndTags: [EARLY_END_TAGS.EQUIPMENT_CONDITION],
  earlyEndNote: note,
  earlyEndDuration: durationAtReport,
});
