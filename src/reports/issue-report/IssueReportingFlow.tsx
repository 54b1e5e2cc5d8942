import { ImpactFeedbackStyle } from 'expo-haptics';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { Analytics, failureDetails, failureText, type IssueFlowPrefix } from '@/services/analytics';
import { onReturnToApp } from '@/services/app-state';
import { isRecent, type ReportSource } from '@/services/rental-reports';
import { AdaptiveSafeAreaView } from '@/shell/components/AdaptiveSafeAreaView';
import { successFeedback, tapFeedback } from '@/shell/components/tapFeedback';
import { useSubmit } from '@/shell/components/useSubmit';
import { showToast } from '@/shell/toast';
import { CameraWithSheet } from '@/steps/kit';

import type { IssueReportingConfig } from '../issueReportingConfigs';
import { IssueTagSelection } from './IssueTagSelection';
import { isReportComplete } from './reportRules';

export type IssueReportData = {
  rentalId: string;
  scenario: IssueReportingConfig['scenario'];
  /** The photo's file on the phone. */
  photoUri?: string;
  /** In the order in which the rider chose them. */
  selectedTags: string[];
  /** Trimmed. */
  note: string;
  /** Milliseconds since 1970. */
  timestamp: number;
  hardwareId?: string;
  hardwareType?: string;
  /** Whole seconds since the rental started. */
  durationAtReport?: number;
  /** Sent so long after the form was opened that the rider has gone on with the rental meanwhile. */
  isLate: boolean;
};

type IssueReportingFlowProps = {
  config: IssueReportingConfig;
  rentalId: string;
  hardwareType?: string;
  hardwareId?: string;
  /** Where the rider came from. */
  source: ReportSource;
  /** Whole seconds since the rental started, when the screen opens. */
  rentalDuration?: number;
  /** Opens another screen. If it fails, the rider can submit the report again. */
  onComplete: (report: IssueReportData) => Promise<void> | void;
  onCancel: () => void;
  /** What the phone's back key does while the camera shows. Without it, the key cancels the report. */
  onBackKey?: () => void;
  /** The rider comes back to the app long after the form was opened, and has not taken a photo. */
  onAbandoned?: () => void;
};

/** The form of an issue report: first a photo, then tags and a note about it. */
export function IssueReportingFlow({
  config,
  rentalId,
  hardwareType,
  hardwareId,
  source,
  rentalDuration,
  onComplete,
  onCancel,
  onBackKey,
  onAbandoned,
}: IssueReportingFlowProps) {
  const { t } = useAppTranslation();
  const [openedAt] = useState(() => Date.now());
  const [step, setStep] = useState<'camera' | 'tagSelection'>('camera');
  const [photoUri, setPhotoUri] = useState<string>();
  const [isCameraBroken, setCameraBroken] = useState(false);
  const [selectedTags, setSelectedTags] = useState<string[]>([]);
  const [note, setNote] = useState('');
  const isValid = isReportComplete(config, { photoUri, isCameraBroken, selectedTags, note });

  const { scenario, behavior } = config;
  const prefix = behavior.analyticsEventPrefix;
  const facts = { rental_id: rentalId, scenario };

  const trackStart = useEffectEvent(() => {
    const started = { ...facts, hardware_type: hardwareType, source };
    void Analytics.track(`${prefix}_flow_started`, started);
  });
  useEffect(() => trackStart(), []);

  const handleReturnToApp = useEffectEvent(() => {
    if (step === 'camera' && !photoUri && !isRecent(openedAt)) onAbandoned?.();
  });
  useEffect(() => onReturnToApp(() => handleReturnToApp()), []);

  function handlePhoto(uri: string) {
    successFeedback();
    setPhotoUri(uri);
    void Analytics.track(`${prefix}_photo_captured`, { ...facts, has_note: false });
    setStep('tagSelection');
  }

  function continueWithoutPhoto() {
    setCameraBroken(true);
    setStep('tagSelection');
  }

  function goBackToCamera() {
    tapFeedback(ImpactFeedbackStyle.Light);
    setSelectedTags([]);
    setNote('');
    void Analytics.track(`${prefix}_back_to_camera`, facts);
    setStep('camera');
  }

  function cancel() {
    tapFeedback(ImpactFeedbackStyle.Light);
    void Analytics.track(`${prefix}_flow_cancelled`, { ...facts, step: 'camera' });
    onCancel();
  }

  function createReport(): IssueReportData {
    const isLate = !isRecent(openedAt);
    const secondsOpen = Math.floor((Date.now() - openedAt) / 1_000);
    return {
      rentalId,
      scenario,
      photoUri,
      selectedTags,
      note: note.trim(),
      timestamp: Date.now(),
      hardwareId,
      hardwareType,
      // The few minutes that the form itself takes do not count as riding.
      durationAtReport: isLate ? (rentalDuration ?? 0) + secondsOpen : rentalDuration,
      isLate,
    };
  }

  function showFailure() {
    showToast({
      type: 'error',
      position: 'top',
      visibilityTime: 4_000,
      title: t('issueReporting.errors.submissionFailed'),
      message: t('issueReporting.errors.tryAgain'),
    });
  }

  function showThanks() {
    showToast({
      type: 'info',
      visibilityTime: 4_000,
      title: t('issueReporting.earlyEnd.toast.text1'),
      message: t('issueReporting.earlyEnd.toast.text2'),
    });
  }

  const { submit, isSubmitting } = useSubmit(async () => {
    if (!isValid) return;
    successFeedback();
    const report = createReport();
    trackSubmitted(prefix, report);
    try {
      await onComplete(report);
    } catch (error) {
      trackSubmissionError(prefix, report, error);
      showFailure();
      return;
    }
    if (behavior.showToastOnComplete && !report.isLate) showThanks();
    // Keeps the submit button disabled while the next screen opens.
    return 'navigated';
  });

  return (
    <AdaptiveSafeAreaView style={styles.page}>
      {step === 'camera' ? (
        <CameraWithSheet
          skipConfirmation
          showBackButton
          onBack={cancel}
          onBackKey={onBackKey}
          existingPhoto={photoUri}
          sheetHeaderText={t(`issueReporting.${config.camera.headerText}`)}
          sheetDescriptionText={t(`issueReporting.${config.camera.descriptionText}`)}
          sheetImageSource={config.camera.imageSource}
          previewHeaderText={t('issueReporting.camera.previewHeader')}
          primaryButtonText={t('issueReporting.buttons.continue')}
          secondaryButtonText={t('issueReporting.buttons.retake')}
          onPhotoCapture={handlePhoto}
          onWithoutPhoto={continueWithoutPhoto}
        />
      ) : (
        <IssueTagSelection
          config={config.tagSelection}
          textInputConfig={config.textInput}
          photoUri={photoUri ?? ''}
          selectedTags={selectedTags}
          onTagsChange={setSelectedTags}
          note={note}
          onNoteChange={setNote}
          onBack={goBackToCamera}
          onSubmit={submit}
          isSubmitting={isSubmitting}
          isValid={isValid}
        />
      )}
    </AdaptiveSafeAreaView>
  );
}

function trackSubmitted(prefix: IssueFlowPrefix, report: IssueReportData) {
  void Analytics.track(`${prefix}_submitted`, {
    rental_id: report.rentalId,
    scenario: report.scenario,
    tags: report.selectedTags,
    has_note: report.note !== '',
    has_photo: Boolean(report.photoUri),
    duration_at_report: report.durationAtReport,
  });
}

function trackSubmissionError(
  prefix: IssueFlowPrefix,
  { rentalId: rental_id, scenario }: IssueReportData,
  error: unknown,
) {
  const failure = { rental_id, ...failureDetails(error) };
  void Analytics.track('Issue Report Submission Error', failure);
  const facts = { rental_id, scenario, error: failureText(error) };
  void Analytics.track(`${prefix}_submission_error`, facts);
}

// White like the card with the buttons at the bottom: the colour also fills the safe area below them.
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
