import { useState } from 'react';

import { getCameraConfig } from '@/catalogue/cameraConfig';
import type { EndRentalParams } from '@/rental/routes';
import { useBackAction } from '@/shell/back-button';
import { CameraWithSheet, ErpPhotoAssessment } from '@/steps/kit';

import type { Ending } from '../ending/useEnding';

type ReturnPhotoCameraProps = {
  params: EndRentalParams;
  /** The unit's type: a key of `endRentalConfigs`. */
  productKey: string;
  ending: Ending;
  onBack: () => void;
};

/** Takes the photo of the returned unit. Confirming it ends the rental. */
export function ReturnPhotoCamera({ params, productKey, ending, onBack }: ReturnPhotoCameraProps) {
  const [uriToAssess, setUriToAssess] = useState<string>();
  const texts = getCameraConfig(productKey, 'endRental');
  const { isEnding, handleEndRentalAfterPhoto } = ending;

  // Riders who have reported a problem have already told how the unit looks.
  const isDamageReported = params.damageReportCompleted && !params.noDamageConfirmed;
  const needsAssessment = !params.earlyEndReported && !isDamageReported;

  const retake = () => !isEnding && setUriToAssess(undefined);
  useBackAction(uriToAssess ? retake : undefined);

  if (uriToAssess) {
    return (
      <ErpPhotoAssessment
        photoUri={uriToAssess}
        headerText={texts.cameraHeaderText}
        isLoading={isEnding}
        onRetake={retake}
        onConfirm={(tag, note) =>
          void handleEndRentalAfterPhoto({ uri: uriToAssess, condition: { tag, note } })
        }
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
      onWithoutPhoto={() => {
        onBack();
        void handleEndRentalAfterPhoto();
      }}
      onPhotoCapture={uri => {
        if (needsAssessment) setUriToAssess(uri);
        else void handleEndRentalAfterPhoto({ uri });
      }}
    />
  );
}
