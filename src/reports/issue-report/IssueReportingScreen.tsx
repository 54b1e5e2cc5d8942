import { router } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { useAppTranslation } from '@/localisation';
import { endRentalRoute, type IssueReportingParams } from '@/rental/routes';
import { Analytics } from '@/services/analytics';
import { reportPhotos } from '@/services/rental-reports';
import { useDisableGestures } from '@/shell/back-button';
import { goHome } from '@/shell/goHome';
import { showToast } from '@/shell/toast';

import {
  getIssueReportingConfig,
  shouldTagCreateMaintenanceTicket,
} from '../getIssueReportingConfig';
import { IssueReportingFlow } from './IssueReportingFlow';
import type { IssueReportData } from './useIssueReport';

/** Asks what went wrong when a rider ends a rental soon after its start, then opens the return. */
export function IssueReportingScreen({
  rental_id,
  scenario = 'early_end',
  hardwareType,
  hardwareId,
  source = 'endRental',
  rentalDuration,
}: IssueReportingParams) {
  const { t } = useAppTranslation();
  const config = getIssueReportingConfig(scenario, hardwareType);
  const eventProperties = { rental_id, scenario };
  useDisableGestures(true);

  const trackView = useEffectEvent(() => {
    const view = { ...eventProperties, hardware_type: hardwareType ?? 'unknown', source };
    void Analytics.track('issue_reporting_screen_viewed', view);
  });
  useEffect(() => trackView(), [rental_id, scenario, hardwareType, source]);

  function refuseBack() {
    showToast({
      type: 'info',
      position: 'top',
      visibilityTime: 3_000,
      title: t('issueReporting.backWarning.title'),
      message: t('issueReporting.backWarning.message'),
    });
  }

  async function handleComplete(report: IssueReportData) {
    trackReport(scenario, report);
    const { photoUri: uri, note } = report;
    const photo = { rentalId: rental_id, category: 'early_end_photo' } as const;
    if (uri) await reportPhotos.keep({ ...photo, uri, note });
    else await reportPhotos.remove(photo);
    endRentalRoute.open({
      ...config.navigation.onComplete.params,
      id: rental_id,
      source,
      earlyEndReported: true,
      earlyEndTags: report.selectedTags,
      earlyEndNote: note,
      earlyEndDuration: report.durationAtReport ?? 0,
      noCharge: !report.isLate,
    });
  }

  function handleCancel() {
    void Analytics.track('issue_reporting_cancelled', { ...eventProperties, source });
    if (source === 'endRental' && router.canGoBack()) router.back();
    else goHome();
  }

  return (
    <IssueReportingFlow
      config={config}
      rentalId={rental_id}
      hardwareType={hardwareType}
      hardwareId={hardwareId}
      source={source}
      rentalDuration={rentalDuration}
      onComplete={handleComplete}
      onCancel={handleCancel}
      onBackKey={refuseBack}
    />
  );
}

function trackReport(scenario: string, report: IssueReportData) {
  void Analytics.track('issue_reporting_data_collected', {
    rental_id: report.rentalId,
    scenario,
    tags: report.selectedTags,
    creates_maintenance: report.selectedTags.some(shouldTagCreateMaintenanceTicket),
    has_note: report.note !== '',
    has_photo: Boolean(report.photoUri),
    hardware_type: report.hardwareType,
  });
}
