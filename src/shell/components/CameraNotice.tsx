import type { PermissionResponse } from 'expo-camera';
import { useEffect, useState } from 'react';

import { useAppTranslation } from '@/localisation';
import { phonePermissions } from '@/services/permissions/phonePermissions';
import { Button, Column, Text } from '@/theme';

const BUTTON_COLOR = '#3CB4E5';

type CameraNoticeProps = {
  title: string;
  text: string;
  note?: string;
  buttonText: string;
  onPress: () => void;
  onWithoutPhoto?: () => void;
};

/** Takes the place of the camera's picture when there is none, and says what the rider can do. */
function CameraNotice({
  title,
  text,
  note,
  buttonText,
  onPress,
  onWithoutPhoto,
}: CameraNoticeProps) {
  return (
    <Column flex={1} justifyContent="center" padding="$5" backgroundColor="rgba(0, 0, 0, 0.8)">
      <Column gap="$3.5" padding="$5" borderRadius="$6" backgroundColor="white">
        <Text
          accessibilityRole="header"
          fontWeight={700}
          fontSize={18}
          color="black"
          textAlign="center"
        >
          {title}
        </Text>
        <Text fontSize={16} lineHeight={24} textAlign="center">
          {text}
        </Text>
        {note && (
          <Text look="cardText" color="$color11" textAlign="center">
            {note}
          </Text>
        )}
        <Button
          backgroundColor={BUTTON_COLOR}
          borderWidth={0}
          color="white"
          fontWeight={700}
          fontSize={16}
          onPress={onPress}
        >
          {buttonText}
        </Button>
        {onWithoutPhoto && (
          <Button
            backgroundColor="transparent"
            borderColor={BUTTON_COLOR}
            color="#1B7FA8"
            fontWeight={700}
            fontSize={16}
            onPress={onWithoutPhoto}
          >
            Continue Without Photo
          </Button>
        )}
      </Column>
    </Column>
  );
}

type CameraAccessNoticeProps = {
  permission: PermissionResponse;
  onRequestAccess: () => void;
  /** Offered only where parents or an employer have locked the camera, so that no setting allows it. */
  onWithoutPhoto?: () => void;
};

export function CameraAccessNotice({
  permission,
  onRequestAccess,
  onWithoutPhoto,
}: CameraAccessNoticeProps) {
  const { tc } = useAppTranslation();
  const { canAskAgain } = permission;
  const [isLocked, setLocked] = useState(false);

  useEffect(() => {
    phonePermissions.check(['camera']).then(
      ({ camera }) => setLocked(camera === 'unavailable'),
      () => {},
    );
  }, [permission]);

  return (
    <CameraNotice
      title={tc('cameraScanner.cameraAccessRequired')}
      text={tc('cameraScanner.cameraAccessDescription')}
      note={canAskAgain ? undefined : tc('cameraScanner.cameraAccessDisabled')}
      buttonText={tc(
        canAskAgain ? 'cameraScanner.allowCameraAccess' : 'cameraScanner.openSettings',
      )}
      onPress={onRequestAccess}
      onWithoutPhoto={isLocked ? onWithoutPhoto : undefined}
    />
  );
}

type FailedCameraNoticeProps = {
  onTryAgain: () => void;
  /** Without it, the notice offers no way to go on without a photo. */
  onWithoutPhoto?: () => void;
};

export function FailedCameraNotice({ onTryAgain, onWithoutPhoto }: FailedCameraNoticeProps) {
  return (
    <CameraNotice
      title="Camera Not Available"
      text="The camera could not be started. Close other apps that use it, then try again."
      buttonText="Try Again"
      onPress={onTryAgain}
      onWithoutPhoto={onWithoutPhoto}
    />
  );
}
