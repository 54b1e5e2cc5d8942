import { StyleSheet } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { AdaptiveSafeAreaView } from '@/shell/components/AdaptiveSafeAreaView';
import { CameraWithSheet } from '@/steps/kit';

import { IssueTagSelection } from './IssueTagSelection';
import { type IssueReportOptions, useIssueReport } from './useIssueReport';

type IssueReportingFlowProps = IssueReportOptions & {
  /** What the phone's back key does while the camera shows. Without it, the key cancels the report. */
  onBackKey?: () => void;
};

/** The form of an issue report: first a photo, then tags and a note about it. */
export function IssueReportingFlow({ onBackKey, ...options }: IssueReportingFlowProps) {
  const { camera, tagSelection, textInput } = options.config;
  const { t } = useAppTranslation();
  const report = useIssueReport(options);
  const { photoUri, selectedTags, note } = report.answers;

  return (
    <AdaptiveSafeAreaView style={styles.page}>
      {report.step === 'camera' ? (
        <CameraWithSheet
          skipConfirmation
          showBackButton
          onBack={report.cancel}
          onBackKey={onBackKey}
          existingPhoto={photoUri}
          sheetHeaderText={t(`issueReporting.${camera.headerText}`)}
          sheetDescriptionText={t(`issueReporting.${camera.descriptionText}`)}
          sheetImageSource={camera.imageSource}
          previewHeaderText={t('issueReporting.camera.previewHeader')}
          primaryButtonText={t('issueReporting.buttons.continue')}
          secondaryButtonText={t('issueReporting.buttons.retake')}
          onPhotoCapture={report.handlePhoto}
          onWithoutPhoto={report.continueWithoutPhoto}
        />
      ) : (
        <IssueTagSelection
          config={tagSelection}
          textInputConfig={textInput}
          photoUri={photoUri ?? ''}
          selectedTags={selectedTags}
          onTagsChange={tags => report.changeAnswers({ selectedTags: tags })}
          note={note}
          onNoteChange={text => report.changeAnswers({ note: text })}
          onBack={report.goBackToCamera}
          onSubmit={report.submit}
          isSubmitting={report.isSubmitting}
          isValid={report.isValid}
        />
      )}
    </AdaptiveSafeAreaView>
  );
}

// White like the card with the buttons at the bottom: the colour also fills the safe area below them.
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
