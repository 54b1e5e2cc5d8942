import { ImpactFeedbackStyle } from 'expo-haptics';
import { useEffect, useEffectEvent } from 'react';

import { getCameraConfig } from '@/catalogue/cameraConfig';
import { useAppTranslation } from '@/localisation';
import { Analytics } from '@/services/analytics';
import type { ReportSource } from '@/services/rental-reports';
import { tapFeedback } from '@/shell/components/tapFeedback';
import { showToast } from '@/shell/toast';
import { CameraWithSheet } from '@/steps/kit';

type DamageReportFlowProps = {
  rentalId: string;
  source?: ReportSource;
  hardwareProductName?: string;
  isLoading: boolean;
  onComplete: (damagePhoto: string, note: string) => void;
  onWithoutPhoto: () => void;
  onCancel: () => void;
  onBackKey?: () => void;
};

/** The camera for a photo of the damage, with a note about it. */
export function DamageReportFlow({
  rentalId,
  source,
  hardwareProductName = 'kayak',
  isLoading,
  onComplete,
  onWithoutPhoto,
  onCancel,
  onBackKey,
}: DamageReportFlowProps) {
  const { tc } = useAppTranslation();
  const texts = getCameraConfig(hardwareProductName, 'damageReport');

  const showThanks = useEffectEvent(() => {
    if (source !== 'startRental' && source !== 'endRental') return;
    showToast({
      type: 'info',
      title: tc(`damageReport.toast.${source}.title`),
      message: tc(`damageReport.toast.${source}.message`),
    });
  });
  useEffect(() => showThanks(), []);

  function handleDamagePhotoCapture(photo: string, note = '') {
    const report = { rental_id: rentalId, has_note: note !== '' };
    void Analytics.track('damage_closeup_photo_captured', report);
    void Analytics.track('damage_report_submitted', { ...report, note_length: note.length });
    tapFeedback(ImpactFeedbackStyle.Medium);
    onComplete(photo, note);
  }

  return (
    <CameraWithSheet
      showBackButton
      onBack={onCancel}
      onBackKey={onBackKey}
      onWithoutPhoto={onWithoutPhoto}
      sheetHeaderText={texts.sheetHeaderText}
      sheetImageSource={texts.sheetImageSource}
      sheetDescriptionText={texts.sheetDescriptionText}
      previewHeaderText={texts.confirmationText}
      primaryButtonText={tc('damageReport.camera.confirmButton')}
      secondaryButtonText={tc('damageReport.camera.retakeButton')}
      showNote
      notePlaceholder={tc('damageReport.camera.notePlaceholder')}
      isLoadingPrimary={isLoading}
      onPhotoCapture={handleDamagePhotoCapture}
    />
  );
}
