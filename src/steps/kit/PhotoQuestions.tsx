import { BlurView } from 'expo-blur';
import { StatusBar } from 'expo-status-bar';
import type { ComponentProps, ReactNode, Ref } from 'react';
import {
  Keyboard,
  KeyboardAvoidingView,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
  type TextInput,
} from 'react-native';

import { useBottomInset } from '@/shell/components/AdaptiveSafeAreaView';
import { BottomHeaderDual } from '@/shell/components/BottomHeaderDual';
import { TakenPhoto } from '@/shell/components/TakenPhoto';
import { DoubleTapGuard } from '@/shell/DoubleTapGuard';
import { useAnnounced } from '@/shell/platform/useAnnounced';
import { Input, Text } from '@/theme';

import { TagGroup, type TagGroupProps } from './tags';

type Note = {
  ref?: Ref<TextInput>;
  value: string;
  onChange: (note: string) => void;
  placeholder: string;
  maxLength: number;
};

type PhotoQuestionsProps<LabelKey extends string> = TagGroupProps<LabelKey> & {
  photoUri?: string;
  /** Above the tags, which answer it. */
  question?: string;
  /** Adds a text field for a note. */
  note?: Note;
  /** The heading and the buttons below the card. */
  band: ComponentProps<typeof BottomHeaderDual>;
  /** What floats over the photo. */
  children: ReactNode;
};

/** A photo that fills the screen, and a card that asks for tags and a note to it. */
export function PhotoQuestions<LabelKey extends string>({
  photoUri,
  question,
  note,
  band,
  children,
  ...tagGroup
}: PhotoQuestionsProps<LabelKey>) {
  const bottom = useBottomInset();
  // Without this, screen reader users may think that they are done after taking the photo.
  useAnnounced([band.headerText ?? '', question ?? '']);
  return (
    // `DoubleTapGuard` ignores the second tap of a double tap on the shutter, which was where the tags are now.
    <DoubleTapGuard>
      <View style={[styles.screen, { backgroundColor: 'black' }]}>
        <StatusBar style="light" />
        <TakenPhoto uri={photoUri} />
        <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={20} style={styles.screen}>
          <ScrollView
            bounces={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.scrolled}
          >
            <Pressable
              aria-hidden
              tabIndex={-1}
              onPress={Keyboard.dismiss}
              style={styles.aboveCard}
            />
            <View style={styles.card}>
              <BlurView intensity={40} tint="dark" style={StyleSheet.absoluteFill} />
              <View style={[StyleSheet.absoluteFill, styles.overlay]} />
              <View style={styles.questions}>
                {question && (
                  <Text
                    accessibilityRole="header"
                    color="white"
                    fontFamily="MontserratSemiBold"
                    fontSize={15}
                    textAlign="center"
                  >
                    {question}
                  </Text>
                )}
                <TagGroup {...tagGroup} />
                {note && (
                  <Input
                    ref={note.ref}
                    multiline
                    maxLength={note.maxLength}
                    editable={!tagGroup.disabled}
                    returnKeyType="done"
                    submitBehavior="blurAndSubmit"
                    accessibilityLabel={note.placeholder}
                    placeholder={note.placeholder}
                    placeholderTextColor="rgba(255, 255, 255, 0.6)"
                    color="white"
                    fontSize={15}
                    value={note.value}
                    onChangeText={note.onChange}
                    style={styles.note}
                  />
                )}
              </View>
            </View>
          </ScrollView>
        </KeyboardAvoidingView>
        <View style={{ paddingBottom: Math.max(0, bottom - 18), backgroundColor: 'white' }}>
          <BottomHeaderDual onlyShowText {...band} />
        </View>
        {children}
      </View>
    </DoubleTapGuard>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  scrolled: { flexGrow: 1, justifyContent: 'flex-end' },
  aboveCard: { flex: 1 },
  card: { margin: 8, borderRadius: 24, overflow: 'hidden' },
  questions: { gap: 14, padding: 16 },
  overlay: { backgroundColor: 'rgba(0, 0, 0, 0.92)' },
  note: {
    minHeight: 40,
    maxHeight: 80,
    borderWidth: 0,
    backgroundColor: 'rgba(255, 255, 255, 0.12)',
  },
});
