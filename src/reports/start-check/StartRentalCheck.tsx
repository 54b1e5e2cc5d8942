import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppTranslation } from '@/localisation';
import { endRentalRoute, reportIssueRoute, startRentalCheckRoute } from '@/rental/routes';
import { Analytics, failureText } from '@/services/analytics';
import { useRentalFlow } from '@/services/damage-report';
import { pause } from '@/services/pause';
import { forAWhile, type PreparedPhoto, usePhotos } from '@/services/photos';
import { type RentalReport, rentalReports } from '@/services/rental-reports';
import { goHome } from '@/shell/goHome';
import { showToast } from '@/shell/toast';

import { getIssueReportingConfig } from '../getIssueReportingConfig';
import { type IssueReportData, IssueReportingFlow } from '../issue-report/IssueReportingFlow';
import { EARLY_END_TAGS } from '../issueReportingConfigs';

/** Long enough to read why the ride ends before it begins. */
const NOTICE_MS = 1_500;

/** How does the unit look that was just unlocked? An unsafe one leads to the end of the rental. */
export function StartRentalCheck() {
  const { rental_id, hardware_type } = startRentalCheckRoute.useParams();
  const { t } = useAppTranslation();
  const { state } = useRentalFlow();
  // A kayak's rider still owes the check of its hull, and goes on from there.
  const owesHullCheck = state.pendingDamageReport?.rentalGid === rental_id;
  const source = owesHullCheck ? 'startRental' : 'startRentalCheck';
  const photos = usePhotos();
  const navigation = useNavigation();
  const hasFailed = useRef(false);
  const facts = { rental_id, hardware_type };

  const trackOpening = useEffectEvent(() => void Analytics.track('Pre-Rental Check Opened', facts));
  useEffect(() => trackOpening(), []);

  async function handleComplete({ selectedTags: [tag = ''], note, photoUri }: IssueReportData) {
    const has_note = note !== '';
    void Analytics.track('Pre-Rental Check Submitted', { ...facts, tag, has_note });
    if (tag === 'safe_to_go') return goHome();

    const isUnsafe = tag === 'unsafe_to_use';
    if (isUnsafe) await rentalReports.add(rental_id, { ...unsafe(note), source });

    const hasArrived = photoUri ? await forAWhile(storePhoto(photoUri, tag, note)) : undefined;
    // The rider has gone on meanwhile, and the rental goes on too.
    if (!navigation.isFocused()) return;
    if (isUnsafe) {
      void Analytics.track('Pre-Rental Check Unsafe - Auto Cancel', facts);
      showToast({
        type: 'error',
        position: 'top',
        visibilityTime: 4_000,
        title: t('issueReporting.startIssue.toast.unsafeReported'),
      });
      await pause(NOTICE_MS);
      if (navigation.isFocused()) endRide(note);
      return;
    }

    // The rider may submit once more, and then rides on whatever becomes of the photo.
    if (hasArrived === false && !hasFailed.current) {
      hasFailed.current = true;
      throw new Error('The photo of the damage has not arrived');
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
    if (owesHullCheck) reportIssueRoute.open({ rental_id, source: 'startRental' });
    else goHome();
  }

  async function storePhoto(uri: string, tag: string, note: string) {
    let photo: PreparedPhoto;
    try {
      const category = `start_issue_${tag}`;
      photo = await photos.prepare({ rentalId: rental_id, uri, category, note });
    } catch (error) {
      const failure = { ...facts, tag, error: failureText(error) };
      void Analytics.track('Pre-Rental Check Photo Upload Failed', failure);
      return false;
    }
    return (await photos.send(photo)).arrived;
  }

  function endRide(note: string) {
    if (owesHullCheck) reportIssueRoute.open({ rental_id, source });
    else endRentalRoute.open({ ...unsafe(note), id: rental_id, source });
  }

  function handleCancel() {
    void Analytics.track('Pre-Rental Check Cancelled', facts);
    goHome();
  }

  return (
    <IssueReportingFlow
      config={getIssueReportingConfig('start_issue', hardware_type)}
      rentalId={rental_id}
      hardwareType={hardware_type}
      source="startRental"
      onComplete={handleComplete}
      onCancel={handleCancel}
    />
  );
}

const unsafe = (note: string): RentalReport => ({
  noCharge: true,
  earlyEndReported: true,
  earlyEndTags: [EARLY_END_TAGS.EQUIPMENT_CONDITION],
  earlyEndNote: note,
});
