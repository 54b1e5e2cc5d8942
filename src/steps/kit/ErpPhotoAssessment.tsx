import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { BottomHeaderDual } from '@/shell/components/BottomHeaderDual';

import { TagGroup, type Tag } from './tags';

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

/** The return photo, and the question how the equipment looks. */
export function ErpPhotoAssessment({
  photoUri,
  headerText,
  onConfirm,
  isLoading,
}: ErpPhotoAssessmentProps) {
  const { t } = useAppTranslation();
  const [tagId, setTagId] = useState<ConditionTagId>();

  return (
    <View style={styles.screen}>
      <Image source={photoUri} contentFit="cover" style={StyleSheet.absoluteFill} />
      <TagGroup
        tags={tags}
        selectedTags={tagId ? [tagId] : []}
        onTagToggle={id => setTagId(tags.find(tag => tag.id === id && id !== tagId)?.id)}
        disabled={isLoading}
        t={labelKey => t(`endRental.erp.${labelKey}`)}
      />
      <BottomHeaderDual
        onlyShowText
        showOnlyPrimaryButton
        headerText={headerText || t('endRental.erp.header')}
        primaryButtonText={t('endRental.erp.confirmEnd')}
        primaryButtonDisabled={!tagId || isLoading}
        isLoadingPrimary={isLoading}
        onPrimaryButtonPress={() => tagId && onConfirm(tagId, '')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'black' },
});
