import type { IssueReportingConfig, IssueTag } from '../issueReportingConfigs';

/** Chooses a tag or gives it up. Where only one may be chosen, it takes the other's place. */
export function toggleTag(selected: readonly string[], id: string, allowMultiSelect: boolean) {
  const others = selected.filter(each => each !== id);
  if (selected.includes(id)) return others;
  return allowMultiSelect ? [...selected, id] : [id];
}

export function asksForNote(tags: readonly IssueTag[], selected: readonly string[]) {
  return tags.some(({ id, requiresNote }) => requiresNote && selected.includes(id));
}

type Answers = {
  photoUri?: string;
  /** No photo can be asked for then. */
  isCameraBroken?: boolean;
  selectedTags: readonly string[];
  note: string;
};

export function isComplete(
  { camera, tagSelection, textInput }: IssueReportingConfig,
  { photoUri, isCameraBroken = false, selectedTags, note }: Answers,
) {
  const needsNote = textInput.required || asksForNote(tagSelection.tags, selectedTags);
  return (
    (Boolean(photoUri) || isCameraBroken || !camera.isPhotoRequired) &&
    (selectedTags.length > 0 || !tagSelection.requireAtLeastOneTag) &&
    (note.trim() !== '' || !needsNote)
  );
}
