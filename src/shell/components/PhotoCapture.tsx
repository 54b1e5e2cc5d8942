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
  /** Opens on this photo instead of the camera. */
  existingPhoto?: string;
  instructionText?: string;
  /** Shown above the shutter button, before the photo is taken. */
  confirmationText?: string;
  /** The question that the rider answers under the taken photo. */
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
  const [isTorchOn, setTorchOn] = useState(false);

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
        <CameraAccessNotice
          permission={permission}
          onRequestAccess={askPermission}
          onWithoutPhoto={onWithoutPhoto}
        />
      )}
      {permission?.granted && (
        <>
          <StatusBar style="light" />
          {photo ? (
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
          ) : (
            <PhotoCamera
              instructionText={instructionText}
              confirmationText={confirmationText}
              isTorchOn={isTorchOn}
              onTorchChange={setTorchOn}
              onPhoto={setPhoto}
              onWithoutPhoto={onWithoutPhoto}
            />
          )}
        </>
      )}
      <UniversalBackButton />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'black' },
});
