import { BlurView } from 'expo-blur';
import { StatusBar } from 'expo-status-bar';
import type { ComponentProps, ReactNode } from 'react';
import {
  Keyboard,
  KeyboardAvoidingView,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';

import { useBottomInset } from '@/shell/components/AdaptiveSafeAreaView';
import { BottomHeaderDual } from '@/shell/components/BottomHeaderDual';
import { TakenPhoto } from '@/shell/components/TakenPhoto';
import { DoubleTapGuard } from '@/shell/DoubleTapGuard';
import { useAnnounced } from '@/shell/platform/useAnnounced';
import { Input, Text, type InputProps } from '@/theme';

import { TagGroup, type TagGroupProps } from './tags';

type QuestionCardProps<LabelKey extends string> = TagGroupProps<LabelKey> & {
  /** Above the tags, which answer it. */
  question?: string;
  noteField?: InputProps;
};

type PhotoQuestionsProps<LabelKey extends string> = QuestionCardProps<LabelKey> & {
  photoUri?: string;
  /** The heading and the buttons below the card. */
  band: ComponentProps<typeof BottomHeaderDual>;
  /** What floats over the photo. */
  children: ReactNode;
};

/** The bottom padding of `BottomHeaderDual`. The space below it is smaller by this much. */
const BAND_PADDING = 18;

/** A photo that fills the screen, and a card that asks for tags and a note to it. */
export function PhotoQuestions<LabelKey extends string>({
  photoUri,
  band,
  children,
  ...questionCard
}: PhotoQuestionsProps<LabelKey>) {
  const bottomInset = useBottomInset();
  // Without this, screen reader users may think that they are done after taking the photo.
  useAnnounced([band.headerText ?? '', questionCard.question ?? '']);
  return (
    // `DoubleTapGuard` ignores the second tap of a double tap on the shutter: it would hit a tag.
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
            <QuestionCard {...questionCard} />
          </ScrollView>
        </KeyboardAvoidingView>
        <View
          style={{
            paddingBottom: Math.max(0, bottomInset - BAND_PADDING),
            backgroundColor: 'white',
          }}
        >
          <BottomHeaderDual onlyShowText {...band} />
        </View>
        {children}
      </View>
    </DoubleTapGuard>
  );
}

function QuestionCard<LabelKey extends string>({
  question,
  noteField,
  ...tagGroup
}: QuestionCardProps<LabelKey>) {
  return (
    <View style={styles.card}>
      <BlurView intensity={40} tint="dark" style={StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, styles.cardTint]} />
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
        {noteField && (
          <Input
            multiline
            editable={!tagGroup.disabled}
            returnKeyType="done"
            submitBehavior="blurAndSubmit"
            accessibilityLabel={noteField.placeholder}
            placeholderTextColor="rgba(255, 255, 255, 0.6)"
            color="white"
            fontSize={15}
            style={styles.note}
            {...noteField}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  scrolled: { flexGrow: 1, justifyContent: 'flex-end' },
  aboveCard: { flex: 1 },
  card: { margin: 8, borderRadius: 24, overflow: 'hidden' },
  questions: { gap: 14, padding: 16 },
  cardTint: { backgroundColor: 'rgba(0, 0, 0, 0.92)' },
  note: {
    minHeight: 40,
    maxHeight: 80,
    borderWidth: 0,
    backgroundColor: 'rgba(255, 255, 255, 0.12)',
  },
});
