import { ImpactFeedbackStyle } from 'expo-haptics';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { Analytics, failureDetails, failureText } from '@/services/analytics';
import { onReturnToApp } from '@/services/app-state';
import { isRecent, type ReportSource } from '@/services/rental-reports';
import { AdaptiveSafeAreaView } from '@/shell/components/AdaptiveSafeAreaView';
import { successFeedback, tapFeedback } from '@/shell/components/tapFeedback';
import { useSubmit } from '@/shell/components/useSubmit';
import { showToast } from '@/shell/toast';
import { CameraWithSheet } from '@/steps/kit';

import type { IssueReportingConfig } from '../issueReportingConfigs';
import { IssueTagSelection } from './IssueTagSelection';
import { isComplete } from './reportRules';

export type IssueReportData = {
  rentalId: string;
  scenario: IssueReportingConfig['scenario'];
  /** A file on the phone. */
  photoUri?: string;
  /** In the order chosen. */
  selectedTags: string[];
  /** Without blanks around it. */
  note: string;
  /** Milliseconds since 1970. */
  timestamp: number;
  hardwareId?: string;
  hardwareType?: string;
  /** Whole seconds since the rental started. */
  durationAtReport?: number;
  /** The rider has gone on with the rental before sending it. */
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
  /** Leads on to another screen; the rider may submit again when it fails. */
  onComplete: (report: IssueReportData) => Promise<void> | void;
  onCancel: () => void;
  /** What the phone's own back key does over the camera, if it does not cancel. */
  onBackKey?: () => void;
  /** The rider comes back much later, and has not begun. */
  onLate?: () => void;
};

/** A photo of what is wrong, then tags and a note about it. */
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
  onLate,
}: IssueReportingFlowProps) {
  const { t } = useAppTranslation();
  const [openedAt] = useState(() => Date.now());
  const [step, setStep] = useState<'camera' | 'tagSelection'>('camera');
  const [photoUri, setPhotoUri] = useState<string>();
  const [isCameraBroken, setCameraBroken] = useState(false);
  const [selectedTags, setSelectedTags] = useState<string[]>([]);
  const [note, setNote] = useState('');
  const isValid = isComplete(config, { photoUri, isCameraBroken, selectedTags, note });

  const { scenario, behavior } = config;
  const prefix = behavior.analyticsEventPrefix;
  const facts = { rental_id: rentalId, scenario };

  const trackStart = useEffectEvent(() => {
    const started = { ...facts, hardware_type: hardwareType, source };
    void Analytics.track(`${prefix}_flow_started`, started);
  });
  useEffect(() => trackStart(), []);

  const lookAgain = useEffectEvent(() => {
    if (step === 'camera' && !photoUri && !isRecent(openedAt)) onLate?.();
  });
  useEffect(() => onReturnToApp(() => lookAgain()), []);

  function handlePhoto(uri: string) {
    successFeedback();
    setPhotoUri(uri);
    void Analytics.track(`${prefix}_photo_captured`, { ...facts, has_note: false });
    setStep('tagSelection');
  }

  function goOnWithoutPhoto() {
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

  const { submit, isSubmitting } = useSubmit(async () => {
    if (!isValid) return;
    successFeedback();
    // The minutes that the form itself takes are not held against the rider.
    const isLate = !isRecent(openedAt);
    const secondsOpen = Math.floor((Date.now() - openedAt) / 1_000);
    const durationAtReport = isLate ? (rentalDuration ?? 0) + secondsOpen : rentalDuration;
    const report: IssueReportData = {
      rentalId,
      scenario,
      photoUri,
      selectedTags,
      note: note.trim(),
      timestamp: Date.now(),
      hardwareId,
      hardwareType,
      durationAtReport,
      isLate,
    };
    void Analytics.track(`${prefix}_submitted`, {
      ...facts,
      tags: selectedTags,
      has_note: report.note !== '',
      has_photo: Boolean(photoUri),
      duration_at_report: durationAtReport,
    });

    try {
      await onComplete(report);
    } catch (error) {
      const failure = { rental_id: rentalId, ...failureDetails(error) };
      void Analytics.track('Issue Report Submission Error', failure);
      void Analytics.track(`${prefix}_submission_error`, { ...facts, error: failureText(error) });
      showToast({
        type: 'error',
        position: 'top',
        visibilityTime: 4_000,
        title: t('issueReporting.errors.submissionFailed'),
        message: t('issueReporting.errors.tryAgain'),
      });
      return;
    }
    if (behavior.showToastOnComplete && !isLate) {
      showToast({
        type: 'info',
        visibilityTime: 4_000,
        title: t('issueReporting.earlyEnd.toast.text1'),
        message: t('issueReporting.earlyEnd.toast.text2'),
      });
    }
    return 'left';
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
          onWithoutPhoto={goOnWithoutPhoto}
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

// White as the sheet and the band at its bottom.
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
