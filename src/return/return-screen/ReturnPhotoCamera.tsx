import { useState } from 'react';

import { getCameraConfig } from '@/catalogue/cameraConfig';
import type { RentalPhoto } from '@/services/photos';
import { useBackAction } from '@/shell/back-button';
import { CameraWithSheet, ErpPhotoAssessment } from '@/steps/kit';

type ReturnPhotoCameraProps = {
  /** The unit's key in `endRentalConfigs`. */
  productKey: string;
  /** Asks how the unit looks, once the photo is taken. */
  needsAssessment: boolean;
  isEnding: boolean;
  onConfirm: (photo: Pick<RentalPhoto, 'uri' | 'condition'>) => void;
  onWithoutPhoto: () => void;
  onBack: () => void;
};

/** Takes the photo of the returned unit. Confirming it ends the rental. */
export function ReturnPhotoCamera({
  productKey,
  needsAssessment,
  isEnding,
  onConfirm,
  onWithoutPhoto,
  onBack,
}: ReturnPhotoCameraProps) {
  const [photoToAssess, setPhotoToAssess] = useState<string>();
  const texts = getCameraConfig(productKey, 'endRental');
  const retake = () => !isEnding && setPhotoToAssess(undefined);
  useBackAction(photoToAssess ? retake : undefined);

  if (photoToAssess) {
    return (
      <ErpPhotoAssessment
        photoUri={photoToAssess}
        headerText={texts.cameraHeaderText}
        isLoading={isEnding}
        onRetake={retake}
        onConfirm={(tag, note) => onConfirm({ uri: photoToAssess, condition: { tag, note } })}
      />
    );
  }

  return (
    <CameraWithSheet
      showOnlyPrimaryButton
      skipConfirmation={needsAssessment}
      isLoadingPrimary={isEnding}
      sheetHeaderText={texts.sheetHeaderText}
      sheetImageSource={texts.sheetImageSource}
      sheetDescriptionText={texts.sheetDescriptionText}
      previewHeaderText={texts.confirmationText}
      onBack={onBack}
      onWithoutPhoto={onWithoutPhoto}
      onPhotoCapture={uri => (needsAssessment ? setPhotoToAssess(uri) : onConfirm({ uri }))}
    />
  );
}
