import { ImpactFeedbackStyle } from 'expo-haptics';
import type { ImageSource } from 'expo-image';
import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppTranslation } from '@/localisation';
import { useBackAction } from '@/shell/back-button';
import { CameraAccessNotice } from '@/shell/components/CameraNotice';
import { LiveCamera } from '@/shell/components/LiveCamera';
import { tapFeedback } from '@/shell/components/tapFeedback';
import { useCameraAccess } from '@/shell/components/useCameraAccess';
import { Icon } from '@/theme';
import { brand } from '@/theme/brand';

import { InstructionSheet } from './InstructionSheet';
import { PhotoPreview, type PhotoPreviewProps } from './PhotoPreview';

type CameraWithSheetProps = Omit<PhotoPreviewProps, 'photo' | 'onRetake'> & {
  /** Lets riders continue if their camera does not work. */
  onWithoutPhoto?: () => void;
  onBack?: () => void;
  /** Called for the back key, which otherwise discards the photo or leaves the camera. */
  onBackKey?: () => void;
  /** Opens with this photo instead of the live camera. */
  existingPhoto?: string;
  sheetHeaderText?: string;
  sheetImageSource?: ImageSource | number;
  sheetDescriptionText?: string;
  /** Calls `onPhotoCapture` as soon as the photo is taken, without a preview. */
  skipConfirmation?: boolean;
  /** Shows a back arrow over the live camera. Needs `onBack`. */
  showBackButton?: boolean;
};

/** The full-screen camera, with a sheet that says what to photograph, and then a preview of the photo. */
export function CameraWithSheet({
  onWithoutPhoto,
  onBack,
  onBackKey,
  existingPhoto,
  sheetHeaderText,
  sheetImageSource,
  sheetDescriptionText,
  skipConfirmation = false,
  showBackButton = false,
  ...previewProps
}: CameraWithSheetProps) {
  const { permission, askPermission } = useCameraAccess();
  const [photo, setPhoto] = useState(existingPhoto);
  const [isTorchOn, setTorchOn] = useState(false);

  function retake() {
    const isBeingSent = previewProps.isLoadingPrimary;
    if (isBeingSent) return;
    tapFeedback(ImpactFeedbackStyle.Light);
    setPhoto(undefined);
  }

  useBackAction(onBackKey ?? (photo ? retake : onBack));

  if (!permission) return <View style={styles.screen} />;
  if (permission.granted && photo) {
    return <PhotoPreview {...previewProps} photo={photo} onRetake={retake} />;
  }
  return (
    <View style={styles.screen}>
      {permission.granted ? (
        <>
          <StatusBar style="light" />
          <LiveCamera
            isTorchOn={isTorchOn}
            onTorchChange={setTorchOn}
            onWithoutPhoto={onWithoutPhoto}
            onPhoto={uri => (skipConfirmation ? previewProps.onPhotoCapture(uri) : setPhoto(uri))}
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
        </>
      ) : (
        <CameraAccessNotice
          permission={permission}
          onRequestAccess={askPermission}
          onWithoutPhoto={onWithoutPhoto}
        />
      )}
      {showBackButton && onBack && <BackArrow onPress={onBack} />}
    </View>
  );
}

function BackArrow({ onPress }: { onPress: () => void }) {
  const { t } = useAppTranslation();
  const { top } = useSafeAreaInsets();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('back')}
      hitSlop={10}
      onPress={onPress}
      style={[styles.back, { top: top + 10 }]}
    >
      <Icon name="arrow-back" color="white" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'black' },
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
