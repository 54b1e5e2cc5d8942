import { ImpactFeedbackStyle } from 'expo-haptics';
import type { ImageSource } from 'expo-image';
import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { Keyboard, KeyboardAvoidingView, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppTranslation } from '@/localisation';
import { useBackAction } from '@/shell/back-button';
import { BottomHeaderDual } from '@/shell/components/BottomHeaderDual';
import { CameraAccessNotice } from '@/shell/components/CameraNotice';
import { LiveCamera } from '@/shell/components/LiveCamera';
import { TakenPhoto } from '@/shell/components/TakenPhoto';
import { tapFeedback } from '@/shell/components/tapFeedback';
import { useCameraAccess } from '@/shell/components/useCameraAccess';
import { useAnnounced } from '@/shell/platform/useAnnounced';
import { Icon } from '@/theme';
import { brand } from '@/theme/brand';

import { InstructionSheet } from './InstructionSheet';
import { PhotoNote } from './PhotoNote';
import { RetakeButton } from './RetakeButton';

export type CameraWithSheetProps = {
  /** Gets the photo's local address and, with `showNote`, what the rider wrote. */
  onPhotoCapture?: (uri: string, note?: string) => void;
  /** Lets riders continue whose camera does not work. */
  onWithoutPhoto?: () => void;
  /** Leaves the camera. */
  onBack?: () => void;
  /** Replaces what the phone's back key does: discard the photo, or leave the camera. */
  onBackKey?: () => void;
  /** Opens with this photo instead of the live camera. */
  existingPhoto?: string;
  isLoadingPrimary?: boolean;
  sheetHeaderText?: string;
  sheetImageSource?: ImageSource | number;
  sheetDescriptionText?: string;
  previewHeaderText?: string;
  primaryButtonText?: string;
  secondaryButtonText?: string;
  showOnlyPrimaryButton?: boolean;
  showNote?: boolean;
  notePlaceholder?: string;
  /** Calls `onPhotoCapture` as soon as the photo is taken, without a preview. */
  skipConfirmation?: boolean;
  /** Shows a back arrow over the live camera. Needs `onBack`. */
  showBackButton?: boolean;
};

/** The full-screen camera, with a sheet that says what to photograph. */
export function CameraWithSheet({
  onPhotoCapture,
  onWithoutPhoto,
  onBack,
  onBackKey,
  existingPhoto,
  isLoadingPrimary = false,
  sheetHeaderText,
  sheetImageSource,
  sheetDescriptionText,
  previewHeaderText = 'Does the photo look good?',
  primaryButtonText = 'Confirm, End',
  secondaryButtonText = 'Retake',
  showOnlyPrimaryButton = false,
  showNote = false,
  notePlaceholder = 'Add a note...',
  skipConfirmation = false,
  showBackButton = false,
}: CameraWithSheetProps) {
  const { t } = useAppTranslation();
  const { top } = useSafeAreaInsets();
  const { permission, askPermission } = useCameraAccess();
  const [photo, setPhoto] = useState(existingPhoto);
  const [note, setNote] = useState('');
  const [isTorchOn, setTorchOn] = useState(false);

  function handlePhoto(uri: string) {
    if (skipConfirmation && onPhotoCapture) onPhotoCapture(uri);
    else setPhoto(uri);
  }

  function retake() {
    // The photo is already being sent.
    if (isLoadingPrimary) return;
    tapFeedback(ImpactFeedbackStyle.Light);
    setPhoto(undefined);
    setNote('');
  }

  function confirm() {
    tapFeedback(ImpactFeedbackStyle.Medium);
    if (!photo) return;
    if (showNote) onPhotoCapture?.(photo, note);
    else onPhotoCapture?.(photo);
  }

  useBackAction(onBackKey ?? (photo ? retake : onBack));
  useAnnounced([photo ? previewHeaderText : '']);

  const backArrow = showBackButton && onBack && (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('back')}
      hitSlop={10}
      onPress={onBack}
      style={[styles.back, { top: top + 10 }]}
    >
      <Icon name="arrow-back" color="white" />
    </Pressable>
  );

  if (!permission) return <View style={styles.screen} />;
  if (!permission.granted) {
    return (
      <View style={styles.screen}>
        <CameraAccessNotice permission={permission} onRequestAccess={askPermission} />
        {backArrow}
      </View>
    );
  }
  if (!photo) {
    return (
      <View style={styles.screen}>
        <StatusBar style="light" />
        <LiveCamera
          isTorchOn={isTorchOn}
          onTorchChange={setTorchOn}
          onWithoutPhoto={onWithoutPhoto}
          onPhoto={handlePhoto}
        >
          {controls => (
            <InstructionSheet
              headerText={sheetHeaderText}
              imageSource={sheetImageSource}
              descriptionText={sheetDescriptionText}
              captureButton={controls}
            />
          )}
        </LiveCamera>
        {backArrow}
      </View>
    );
  }
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <StatusBar style="light" />
      <Pressable aria-hidden tabIndex={-1} onPress={Keyboard.dismiss} style={styles.photo}>
        <TakenPhoto uri={photo} />
      </Pressable>
      <RetakeButton
        label="Open camera"
        onPress={retake}
        style={{ right: 20, bottom: showNote ? 200 : 150 }}
      />
      {showNote && <PhotoNote note={note} placeholder={notePlaceholder} onChange={setNote} />}
      <BottomHeaderDual
        onlyShowText
        headerText={previewHeaderText}
        secondaryButtonText={secondaryButtonText}
        onSecondaryButtonPress={showOnlyPrimaryButton ? undefined : retake}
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
  back: {
    position: 'absolute',
    left: 20,
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: brand.backdrop,
  },
});
