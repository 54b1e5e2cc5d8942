import { useEffect, useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppTranslation } from '@/localisation';

import { RetakeButton } from './camera/RetakeButton';
import { PhotoQuestions } from './PhotoQuestions';
import type { Tag } from './tags';

export type ConditionTagId = 'safe_to_go' | 'unsafe_for_next_user' | 'cosmetic_damage';

type ErpPhotoAssessmentProps = {
  photoUri: string;
  headerText?: string;
  /** Gets the chosen tag and the note as it was typed. */
  onConfirm: (tagId: ConditionTagId, note: string) => void;
  onRetake: () => void;
  /** The rental is being ended. */
  isLoading: boolean;
};

const tags = [
  { id: 'safe_to_go', labelKey: 'tags.safeToGo', category: 'condition' },
  { id: 'unsafe_for_next_user', labelKey: 'tags.unsafeForNextUser', category: 'condition' },
  { id: 'cosmetic_damage', labelKey: 'tags.cosmeticDamage', category: 'condition' },
] as const satisfies readonly Tag[];

const LONGEST_NOTE = 500;
/** Lets the rider see the chosen tag before the keyboard moves it. */
const FOCUS_DELAY_MS = 100;

/** The return photo, and the question how the equipment looks. */
export function ErpPhotoAssessment({
  photoUri,
  headerText,
  onConfirm,
  onRetake,
  isLoading,
}: ErpPhotoAssessmentProps) {
  const { t } = useAppTranslation();
  const { top } = useSafeAreaInsets();
  const question = t('endRental.erp.header');
  const [tagId, setTagId] = useState<ConditionTagId>();
  const [note, setNote] = useState('');
  const noteInput = useRef<TextInput>(null);
  const focusTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(focusTimer.current), []);

  function handleTagToggle(id: string) {
    const pressed = tags.find(tag => tag.id === id)?.id;
    const chosen = pressed === tagId ? undefined : pressed;
    setTagId(chosen);
    clearTimeout(focusTimer.current);
    if (!chosen || chosen === 'safe_to_go') Keyboard.dismiss();
    else focusTimer.current = setTimeout(() => noteInput.current?.focus(), FOCUS_DELAY_MS);
  }

  return (
    <PhotoQuestions
      photoUri={photoUri}
      // Without a header text, the bar at the bottom shows the question instead.
      question={headerText ? question : undefined}
      tags={tags}
      selectedTags={tagId ? [tagId] : []}
      onTagToggle={handleTagToggle}
      t={labelKey => t(`endRental.erp.${labelKey}`)}
      disabled={isLoading}
      noteField={{
        ref: noteInput,
        value: note,
        onChangeText: setNote,
        placeholder: t('endRental.erp.notePlaceholder'),
        maxLength: LONGEST_NOTE,
      }}
      band={{
        headerText: headerText || question,
        primaryButtonText: t('endRental.erp.confirmEnd'),
        primaryButtonDisabled: !tagId,
        isLoadingPrimary: isLoading,
        onPrimaryButtonPress: () => tagId && onConfirm(tagId, note),
      }}
    >
      <RetakeButton
        label={t('endRental.erp.retake')}
        onPress={onRetake}
        style={{ top: top + 10, right: 16 }}
      />
    </PhotoQuestions>
  );
}
