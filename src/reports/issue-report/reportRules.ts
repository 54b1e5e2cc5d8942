import type { IssueReportingConfig, IssueTag } from '../issueReportingConfigs';

export function toggleTag(selected: readonly string[], id: string, allowMultiSelect: boolean) {
  const others = selected.filter(each => each !== id);
  if (selected.includes(id)) return others;
  return allowMultiSelect ? [...selected, id] : [id];
}

export function tagsNeedNote(tags: readonly IssueTag[], selected: readonly string[]) {
  return tags.some(({ id, requiresNote }) => requiresNote && selected.includes(id));
}

export type Answers = {
  photoUri?: string;
  /** The rider cannot take a photo, so the report is complete without one. */
  isCameraBroken?: boolean;
  selectedTags: string[];
  note: string;
};

export function isReportComplete(
  { camera, tagSelection, textInput }: IssueReportingConfig,
  { photoUri, isCameraBroken = false, selectedTags, note }: Answers,
) {
  const needsNote = textInput.required || tagsNeedNote(tagSelection.tags, selectedTags);
  return (
    (Boolean(photoUri) || isCameraBroken || !camera.isPhotoRequired) &&
    (selectedTags.length > 0 || !tagSelection.requireAtLeastOneTag) &&
    (note.trim() !== '' || !needsNote)
  );
}
