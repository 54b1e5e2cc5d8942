import { BlurView } from 'expo-blur';
import { Image } from 'expo-image';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useRef, useState } from 'react';
import {
  Keyboard,
  KeyboardAvoidingView,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
  type TextInput,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppTranslation } from '@/localisation';
import { BottomHeaderDual } from '@/shell/components/BottomHeaderDual';
import { Input } from '@/theme';

import { RetakeButton } from './camera/RetakeButton';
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

const LONGEST_NOTE = 500;
/** A field that is focused in the midst of a press gets no keyboard. */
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
  const { top, bottom } = useSafeAreaInsets();
  const [tagId, setTagId] = useState<ConditionTagId>();
  const [note, setNote] = useState('');
  const noteField = useRef<TextInput>(null);
  const focusTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(focusTimer.current), []);

  function handleTagToggle(id: string) {
    const chosen = tags.find(tag => tag.id === id && id !== tagId)?.id;
    setTagId(chosen);
    clearTimeout(focusTimer.current);
    if (!chosen || chosen === 'safe_to_go') Keyboard.dismiss();
    else focusTimer.current = setTimeout(() => noteField.current?.focus(), FOCUS_DELAY_MS);
  }

  return (
    <View style={[styles.screen, { backgroundColor: 'black' }]}>
      <StatusBar style="light" />
      <Image source={photoUri} contentFit="cover" style={StyleSheet.absoluteFill} />
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={20} style={styles.screen}>
        <ScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.scrolled}
        >
          <Pressable aria-hidden tabIndex={-1} onPress={Keyboard.dismiss} style={styles.free} />
          <View style={styles.card}>
            <BlurView intensity={40} tint="dark" style={StyleSheet.absoluteFill} />
            <View style={[StyleSheet.absoluteFill, styles.shade]} />
            <View style={styles.questions}>
              <TagGroup
                tags={tags}
                selectedTags={tagId ? [tagId] : []}
                onTagToggle={handleTagToggle}
                disabled={isLoading}
                t={labelKey => t(`endRental.erp.${labelKey}`)}
              />
              <Input
                ref={noteField}
                multiline
                maxLength={LONGEST_NOTE}
                editable={!isLoading}
                returnKeyType="done"
                submitBehavior="blurAndSubmit"
                accessibilityLabel={t('endRental.erp.notePlaceholder')}
                placeholder={t('endRental.erp.notePlaceholder')}
                placeholderTextColor="rgba(255, 255, 255, 0.6)"
                color="white"
                fontSize={15}
                value={note}
                onChangeText={setNote}
                style={styles.note}
              />
            </View>
          </View>
        </ScrollView>
      </KeyboardAvoidingView>
      <View style={{ paddingBottom: Math.max(0, bottom - 18), backgroundColor: 'white' }}>
        <BottomHeaderDual
          onlyShowText
          showOnlyPrimaryButton
          headerText={headerText || t('endRental.erp.header')}
          primaryButtonText={t('endRental.erp.confirmEnd')}
          primaryButtonDisabled={!tagId || isLoading}
          isLoadingPrimary={isLoading}
          onPrimaryButtonPress={() => tagId && onConfirm(tagId, note)}
        />
      </View>
      <RetakeButton
        label={t('endRental.erp.retake')}
        onPress={onRetake}
        style={{ top: top + 10, right: 16 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  scrolled: { flexGrow: 1, justifyContent: 'flex-end' },
  free: { flex: 1 },
  card: { margin: 8, borderRadius: 24, overflow: 'hidden' },
  questions: { gap: 14, padding: 16 },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.92)' },
  note: {
    minHeight: 40,
    maxHeight: 80,
    borderWidth: 0,
    backgroundColor: 'rgba(255, 255, 255, 0.12)',
  },
});
