import { useCameraPermissions } from 'expo-camera';
import { ImpactFeedbackStyle } from 'expo-haptics';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useEffectEvent, useState } from 'react';
import { AppState, Image, StyleSheet, View } from 'react-native';

import { Analytics, failureDetails } from '@/services/analytics';

import { UniversalBackButton, useBackButton } from '../back-button';
import { onHardwareBack } from '../platform/hardwareBack';
import { openSystemSettings } from '../platform/systemSettings';
import { BottomHeaderDual } from './BottomHeaderDual';
import { CameraNotice } from './CameraNotice';
import { PhotoCamera } from './PhotoCamera';
import { tapFeedback } from './tapFeedback';

type PhotoCaptureProps = {
  /** Called with the local address of the photo that the rider confirmed. */
  onPhotoCapture?: (uri: string) => void;
  /** Leaves the camera. */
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

  return (
    <View style={styles.screen}>
      {permission && !permission.granted && (
        <CameraNotice
          title="Camera Access Required"
          text="The app needs access to your camera in order to allow you to take a photo or video."
          note={
            permission.canAskAgain
              ? undefined
              : 'Camera access has been disabled. Please enable it in Settings to continue.'
          }
          buttonText={permission.canAskAgain ? 'Continue' : 'Open Settings'}
          onPress={permission.canAskAgain ? askPermission : openSystemSettings}
        />
      )}
      {permission?.granted && <StatusBar style="light" />}
      {permission?.granted && !photo && (
        <PhotoCamera
          instructionText={instructionText}
          confirmationText={confirmationText}
          hasTorch={hasTorch}
          onTorchChange={setHasTorch}
          onPhoto={setPhoto}
        />
      )}
      {permission?.granted && photo && (
        <>
          <Image source={{ uri: photo }} resizeMode="cover" style={styles.photo} />
          <BottomHeaderDual
            onlyShowText
            headerText={cameraHeaderText}
            secondaryButtonText="Retake"
            onSecondaryButtonPress={retake}
            primaryButtonText={primaryButtonText}
            primaryButtonBackgroundColor="#00B7BD"
            onPrimaryButtonPress={confirm}
            isLoadingPrimary={isLoadingPrimary}
          />
        </>
      )}
      <UniversalBackButton />
    </View>
  );
}

/** The camera permission, read again when the rider comes back from the system settings. */
function useCameraAccess() {
  const [permission, requestPermission, readPermission] = useCameraPermissions();

  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') void readPermission();
    });
    return () => subscription.remove();
  }, [readPermission]);

  async function askPermission() {
    try {
      await requestPermission();
    } catch (error) {
      void Analytics.track('Camera Permission Request Error', failureDetails(error));
    }
  }

  return { permission, askPermission };
}

/** Makes the back button, the floating one and the phone's own, do this while the camera shows. */
function useBackAction(action: (() => void) | undefined) {
  const { setCustomBackAction, setShowBackButton, handleBack } = useBackButton();

  const hasAction = Boolean(action);
  const runAction = useEffectEvent(() => action?.());

  useEffect(() => {
    if (!hasAction) return;
    setCustomBackAction(() => runAction());
    return () => setCustomBackAction(undefined);
  }, [hasAction, setCustomBackAction]);

  useEffect(() => {
    setShowBackButton(true);
  }, [setShowBackButton]);

  useEffect(
    () =>
      onHardwareBack(() => {
        handleBack();
        return true;
      }),
    [handleBack],
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'black' },
  photo: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
});
