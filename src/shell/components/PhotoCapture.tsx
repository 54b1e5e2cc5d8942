import { ImpactFeedbackStyle } from 'expo-haptics';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { brand } from '@/theme/brand';

import { UniversalBackButton, useBackAction, useBackButton } from '../back-button';
import { BottomHeaderDual } from './BottomHeaderDual';
import { CameraAccessNotice } from './CameraNotice';
import { PhotoCamera } from './PhotoCamera';
import { TakenPhoto } from './TakenPhoto';
import { tapFeedback } from './tapFeedback';
import { useCameraAccess } from './useCameraAccess';

type PhotoCaptureProps = {
  /** Called with the local address of the photo that the rider confirmed. */
  onPhotoCapture?: (uri: string) => void;
  /** Lets a rider whose camera does not work go on without a photo. */
  onWithoutPhoto?: () => void;
  onBack?: () => void;
  existingPhoto?: string;
  instructionText?: string;
  confirmationText?: string;
  cameraHeaderText?: string;
  primaryButtonText?: string;
  isLoadingPrimary?: boolean;
};

/** The full-screen camera for one proof photo: take it, look at it, confirm it or try again. */
export function PhotoCapture({
  onPhotoCapture,
  onWithoutPhoto,
  onBack,
  existingPhoto,
  instructionText = 'Capture a photo of the entire kayak and the locked lock.',
  confirmationText = 'This photo will be stored as proof the kayak is returned in good condition.',
  cameraHeaderText = 'Shows all items and locked door?',
  primaryButtonText = 'Confirm, End',
  isLoadingPrimary = false,
}: PhotoCaptureProps) {
  const { permission, askPermission } = useCameraAccess();
  const [photo, setPhoto] = useState(existingPhoto);
  const [hasTorch, setHasTorch] = useState(false);

  function retake() {
    tapFeedback(ImpactFeedbackStyle.Light);
    setPhoto(undefined);
  }

  function confirm() {
    tapFeedback(ImpactFeedbackStyle.Medium);
    if (photo) onPhotoCapture?.(photo);
  }

  useBackAction(photo ? retake : onBack);

  const { setShowBackButton } = useBackButton();
  useEffect(() => setShowBackButton(true), [setShowBackButton]);

  return (
    <View style={styles.screen}>
      {permission && !permission.granted && (
        <CameraAccessNotice permission={permission} onAsk={askPermission} />
      )}
      {permission?.granted && <StatusBar style="light" />}
      {permission?.granted && !photo && (
        <PhotoCamera
          instructionText={instructionText}
          confirmationText={confirmationText}
          hasTorch={hasTorch}
          onTorchChange={setHasTorch}
          onPhoto={setPhoto}
          onWithoutPhoto={onWithoutPhoto}
        />
      )}
      {permission?.granted && photo && (
        <>
          <TakenPhoto uri={photo} />
          <BottomHeaderDual
            onlyShowText
            headerText={cameraHeaderText}
            secondaryButtonText="Retake"
            onSecondaryButtonPress={retake}
            primaryButtonText={primaryButtonText}
            primaryButtonBackgroundColor={brand.teal}
            onPrimaryButtonPress={confirm}
            isLoadingPrimary={isLoadingPrimary}
          />
        </>
      )}
      <UniversalBackButton />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'black' },
});
