import { useState } from 'react';

import { getCameraConfig } from '@/catalogue/cameraConfig';
import type { RentalPhoto } from '@/services/photos';
import { useBackAction } from '@/shell/back-button';
import { CameraWithSheet, ErpPhotoAssessment } from '@/steps/kit';

type EndPhotoProps = {
  /** The key of the unit's return configuration. */
  product: string;
  /** The photo so far; empty before one is taken. */
  photo: string;
  onPhoto: (photo: string) => void;
  /** The rider is also asked how the unit looks. */
  needsAssessment: boolean;
  isEnding: boolean;
  onConfirm: (photo: Pick<RentalPhoto, 'uri' | 'condition'>) => void;
  onWithoutPhoto: () => void;
  onBack: () => void;
};

/** The photo of the returned unit, whose confirmation ends the rental. */
export function EndPhoto({
  product,
  photo,
  onPhoto,
  needsAssessment,
  isEnding,
  onConfirm,
  onWithoutPhoto,
  onBack,
}: EndPhotoProps) {
  const [isAssessing, setAssessing] = useState(false);
  const texts = getCameraConfig(product, 'endRental');
  useBackAction(isAssessing ? () => isEnding || retake() : undefined);

  function retake() {
    onPhoto('');
    setAssessing(false);
  }

  if (isAssessing) {
    return (
      <ErpPhotoAssessment
        photoUri={photo}
        headerText={texts.cameraHeaderText}
        isLoading={isEnding}
        onRetake={retake}
        onConfirm={(tag, note) => onConfirm({ uri: photo, condition: { tag, note } })}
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
      existingPhoto={photo}
      onBack={onBack}
      onWithoutPhoto={onWithoutPhoto}
      onPhotoCapture={uri => {
        onPhoto(uri);
        if (needsAssessment) setAssessing(true);
        else onConfirm({ uri });
      }}
    />
  );
}
