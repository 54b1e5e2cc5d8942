import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppTranslation } from '@/localisation';
import { Analytics } from '@/services/analytics';
import { RoundBackButton, useBackAction } from '@/shell/back-button';
import { PhotoQuestions } from '@/steps/kit';

import type { IssueReportingConfig } from '../issueReportingConfigs';
import { tagsNeedNote, toggleTag } from './reportRules';

type IssueTagSelectionProps = {
  config: IssueReportingConfig['tagSelection'];
  textInputConfig: IssueReportingConfig['textInput'];
  photoUri: string;
  selectedTags: readonly string[];
  onTagsChange: (tags: string[]) => void;
  note: string;
  onNoteChange: (note: string) => void;
  onBack: () => void;
  onSubmit: () => void;
  isSubmitting: boolean;
  isValid: boolean;
};

/** The second step of an issue report: the rider describes the photo with tags and a note. */
export function IssueTagSelection(props: IssueTagSelectionProps) {
  const { config, textInputConfig, selectedTags, isSubmitting } = props;
  const { t } = useAppTranslation();
  const { top } = useSafeAreaInsets();
  const notePlaceholder = t(`issueReporting.${textInputConfig.placeholder}`);
  const requiredMark = tagsNeedNote(config.tags, selectedTags) ? ' *' : '';

  const goBack = () => !isSubmitting && props.onBack();
  useBackAction(goBack);

  function handleTagToggle(id: string) {
    const tags = toggleTag(selectedTags, id, config.allowMultiSelect);
    if (tags.includes(id)) void Analytics.track('Issue Tag Selected', { tag_id: id });
    props.onTagsChange(tags);
  }

  return (
    <PhotoQuestions
      photoUri={props.photoUri}
      tags={config.tags}
      selectedTags={selectedTags}
      onTagToggle={handleTagToggle}
      t={labelKey => t(`issueReporting.${labelKey}`)}
      disabled={isSubmitting}
      noteField={
        textInputConfig.enabled
          ? {
              value: props.note,
              onChangeText: props.onNoteChange,
              placeholder: notePlaceholder + requiredMark,
              maxLength: textInputConfig.maxLength,
            }
          : undefined
      }
      band={{
        headerText: t(`issueReporting.${config.headerText}`),
        secondaryButtonText: t('issueReporting.buttons.back'),
        onSecondaryButtonPress: goBack,
        primaryButtonText: t('issueReporting.buttons.submit'),
        onPrimaryButtonPress: props.onSubmit,
        primaryButtonDisabled: !props.isValid,
        isLoadingPrimary: isSubmitting,
      }}
    >
      <RoundBackButton onPress={goBack} style={{ top: top + 10, left: 16 }} />
    </PhotoQuestions>
  );
}
