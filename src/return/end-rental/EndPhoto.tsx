import { useState } from 'react';

import { getCameraConfig } from '@/catalogue/cameraConfig';
import type { RentalPhoto } from '@/services/photos';
import { useBackAction } from '@/shell/back-button';
import { CameraWithSheet, ErpPhotoAssessment } from '@/steps/kit';

type EndPhotoProps = {
  /** The key of the unit's return configuration. */
  product: string;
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
  needsAssessment,
  isEnding,
  onConfirm,
  onWithoutPhoto,
  onBack,
}: EndPhotoProps) {
  const [photo, setPhoto] = useState<string>();
  const texts = getCameraConfig(product, 'endRental');
  // An ending that is under way can't be taken back.
  const retake = () => !isEnding && setPhoto(undefined);
  useBackAction(photo ? retake : undefined);

  if (photo) {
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
      onBack={onBack}
      onWithoutPhoto={onWithoutPhoto}
      onPhotoCapture={uri => (needsAssessment ? setPhoto(uri) : onConfirm({ uri }))}
    />
  );
}
