import { ImpactFeedbackStyle } from 'expo-haptics';
import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { Keyboard, KeyboardAvoidingView, Pressable, StyleSheet } from 'react-native';

import { BottomHeaderDual } from '@/shell/components/BottomHeaderDual';
import { TakenPhoto } from '@/shell/components/TakenPhoto';
import { tapFeedback } from '@/shell/components/tapFeedback';
import { useAnnounced } from '@/shell/platform/useAnnounced';

import { PhotoNote } from './PhotoNote';
import { RetakeButton } from './RetakeButton';

export type PhotoPreviewProps = {
  /** The photo's local address. */
  photo: string;
  onRetake: () => void;
  /** Gets the photo's local address and, with `showNote`, what the rider wrote. */
  onPhotoCapture: (uri: string, note?: string) => void;
  isLoadingPrimary?: boolean;
  previewHeaderText?: string;
  primaryButtonText?: string;
  secondaryButtonText?: string;
  showOnlyPrimaryButton?: boolean;
  showNote?: boolean;
  notePlaceholder?: string;
};

/** The photo that the rider has just taken, to confirm or to take again. */
export function PhotoPreview({
  photo,
  onRetake,
  onPhotoCapture,
  isLoadingPrimary = false,
  previewHeaderText = 'Does the photo look good?',
  primaryButtonText = 'Confirm, End',
  secondaryButtonText = 'Retake',
  showOnlyPrimaryButton = false,
  showNote = false,
  notePlaceholder = 'Add a note...',
}: PhotoPreviewProps) {
  const [note, setNote] = useState('');
  useAnnounced([previewHeaderText]);

  function confirm() {
    tapFeedback(ImpactFeedbackStyle.Medium);
    if (showNote) onPhotoCapture(photo, note);
    else onPhotoCapture(photo);
  }

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <StatusBar style="light" />
      <Pressable aria-hidden tabIndex={-1} onPress={Keyboard.dismiss} style={styles.photo}>
        <TakenPhoto uri={photo} />
      </Pressable>
      <RetakeButton
        label="Open camera"
        onPress={onRetake}
        style={{ right: 20, bottom: showNote ? 200 : 150 }}
      />
      {showNote && <PhotoNote note={note} placeholder={notePlaceholder} onChange={setNote} />}
      <BottomHeaderDual
        onlyShowText
        headerText={previewHeaderText}
        secondaryButtonText={secondaryButtonText}
        onSecondaryButtonPress={showOnlyPrimaryButton ? undefined : onRetake}
        primaryButtonText={primaryButtonText}
        onPrimaryButtonPress={confirm}
        isLoadingPrimary={isLoadingPrimary}
      />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'black' },
  photo: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
});
