import { ImpactFeedbackStyle } from 'expo-haptics';
import { useEffect, useEffectEvent, useState } from 'react';

import { translate } from '@/localisation';
import { Analytics, failureDetails, failureText } from '@/services/analytics';
import { onReturnToApp } from '@/services/app-state';
import { isRecent, type ReportSource } from '@/services/rental-reports';
import { successFeedback, tapFeedback } from '@/shell/components/tapFeedback';
import { useSubmit } from '@/shell/components/useSubmit';
import { showToast } from '@/shell/toast';

import type { IssueReportingConfig } from '../issueReportingConfigs';
import { type Answers, isReportComplete } from './reportRules';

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
  /** The form was open for so long that the rider has used the unit meanwhile: the rental is not free. */
  isLate: boolean;
};

export type IssueReportOptions = {
  config: IssueReportingConfig;
  rentalId: string;
  hardwareType?: string;
  hardwareId?: string;
  source: ReportSource;
  /** The rental's age in whole seconds when the screen opens. */
  rentalDuration?: number;
  /** Opens another screen. If it fails, the rider can submit the report again. */
  onComplete: (report: IssueReportData) => Promise<void> | void;
  onCancel: () => void;
  /** The rider comes back to the app long after the form was opened, and has not taken a photo. */
  onAbandoned?: () => void;
};

/** Holds the answers of an issue report while the rider fills it in, and submits them. */
export function useIssueReport(options: IssueReportOptions) {
  const { config, rentalId, hardwareType, hardwareId, rentalDuration } = options;
  const [openedAt] = useState(() => Date.now());
  const [step, setStep] = useState<'camera' | 'tagSelection'>('camera');
  const [answers, setAnswers] = useState<Answers>({ selectedTags: [], note: '' });
  const isValid = isReportComplete(config, answers);

  const { scenario, behavior } = config;
  const prefix = behavior.analyticsEventPrefix;
  const eventProperties = { rental_id: rentalId, scenario };

  const trackStart = useEffectEvent(() => {
    const started = { ...eventProperties, hardware_type: hardwareType, source: options.source };
    void Analytics.track(`${prefix}_flow_started`, started);
  });
  useEffect(() => trackStart(), []);

  const handleReturnToApp = useEffectEvent(() => {
    if (step === 'camera' && !answers.photoUri && !isRecent(openedAt)) options.onAbandoned?.();
  });
  useEffect(() => onReturnToApp(() => handleReturnToApp()), []);

  function changeAnswers(changes: Partial<Answers>) {
    setAnswers(before => ({ ...before, ...changes }));
  }

  function handlePhoto(photoUri: string) {
    successFeedback();
    changeAnswers({ photoUri });
    void Analytics.track(`${prefix}_photo_captured`, { ...eventProperties, has_note: false });
    setStep('tagSelection');
  }

  function continueWithoutPhoto() {
    changeAnswers({ isCameraBroken: true });
    setStep('tagSelection');
  }

  function goBackToCamera() {
    tapFeedback(ImpactFeedbackStyle.Light);
    changeAnswers({ selectedTags: [], note: '' });
    void Analytics.track(`${prefix}_back_to_camera`, eventProperties);
    setStep('camera');
  }

  function cancel() {
    tapFeedback(ImpactFeedbackStyle.Light);
    void Analytics.track(`${prefix}_flow_cancelled`, { ...eventProperties, step: 'camera' });
    options.onCancel();
  }

  function createReport(): IssueReportData {
    const isLate = !isRecent(openedAt);
    const secondsOpen = Math.floor((Date.now() - openedAt) / 1_000);
    return {
      rentalId,
      scenario,
      photoUri: answers.photoUri,
      selectedTags: answers.selectedTags,
      note: answers.note.trim(),
      timestamp: Date.now(),
      hardwareId,
      hardwareType,
      // The time spent on the form counts as riding only if the report is late.
      durationAtReport: isLate ? (rentalDuration ?? 0) + secondsOpen : rentalDuration,
      isLate,
    };
  }

  function trackSubmitted({ selectedTags, note, photoUri, durationAtReport }: IssueReportData) {
    void Analytics.track(`${prefix}_submitted`, {
      ...eventProperties,
      tags: selectedTags,
      has_note: note !== '',
      has_photo: Boolean(photoUri),
      duration_at_report: durationAtReport,
    });
  }

  function trackSubmissionError(error: unknown) {
    const failure = { rental_id: rentalId, ...failureDetails(error) };
    void Analytics.track('Issue Report Submission Error', failure);
    const reason = { ...eventProperties, error: failureText(error) };
    void Analytics.track(`${prefix}_submission_error`, reason);
  }

  const { submit, isSubmitting } = useSubmit(async () => {
    if (!isValid) return;
    successFeedback();
    const report = createReport();
    trackSubmitted(report);
    try {
      await options.onComplete(report);
    } catch (error) {
      trackSubmissionError(error);
      showFailure();
      return;
    }
    if (behavior.showToastOnComplete && !report.isLate) showNoChargeToast();
    // Keeps the submit button disabled while the next screen opens.
    return 'navigated';
  });

  return {
    step,
    answers,
    changeAnswers,
    isValid,
    handlePhoto,
    continueWithoutPhoto,
    goBackToCamera,
    cancel,
    submit,
    isSubmitting,
  };
}

function showFailure() {
  showToast({
    type: 'error',
    position: 'top',
    visibilityTime: 4_000,
    title: translate('issueReporting.errors.submissionFailed'),
    message: translate('issueReporting.errors.tryAgain'),
  });
}

function showNoChargeToast() {
  showToast({
    type: 'info',
    visibilityTime: 4_000,
    title: translate('issueReporting.earlyEnd.toast.text1'),
    message: translate('issueReporting.earlyEnd.toast.text2'),
  });
}
