import { Image } from 'expo-image';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { getCameraConfig } from '@/catalogue/cameraConfig';
import { pictures } from '@/catalogue/pictures';
import { useAppTranslation } from '@/localisation';
import type { HullCheckParams } from '@/rental/routes';
import { Analytics } from '@/services/analytics';
import { useHullCheck } from '@/services/hull-check';
import { useDisableGestures } from '@/shell/back-button';
import { AdaptiveSafeAreaView } from '@/shell/components/AdaptiveSafeAreaView';
import { BottomHeaderDual } from '@/shell/components/BottomHeaderDual';
import { CameraWithSheet } from '@/steps/kit';

import { DamageReportFlow } from './DamageReportFlow';
import { useHullCheckSubmission } from './useHullCheckSubmission';
import { useLeaveWhenRentalEnds } from './useLeaveWhenRentalEnds';
import { useStayUntilHullChecked } from './useStayUntilHullChecked';

type HullCheckView = 'question' | 'hull photo' | 'damage report';

/** Asks whether a kayak's hull is damaged, and takes a photo of it. */
export function HullCheckScreen(params: HullCheckParams) {
  const { rental_id, source } = params;
  const { t } = useAppTranslation();
  const product = useHullCheck().state.pendingHullCheck?.hardwareProductName ?? 'kayak';
  const [view, setView] = useState(() => firstView(params));
  const submission = useHullCheckSubmission(params);
  const check = { rental_id, source: source ?? 'unknown' };
  useDisableGestures(true);
  useTrackOpening(params);
  const { onBackKey } = useStayUntilHullChecked(params);
  useLeaveWhenRentalEnds(rental_id, { canLeave: view === 'question' });

  function handleSafeToProceed() {
    setView('hull photo');
    void Analytics.track('hull_check_safe_to_proceed', check);
  }

  function handleReportDamage() {
    setView('damage report');
    void Analytics.track('damage_report_initiated', { rental_id });
  }

  function leaveCamera() {
    // During a return, the return screen asks about damage, so go back there.
    if (source === 'endRental') submission.openReturnWithoutResult();
    else setView('question');
  }

  const noDamageText = source === 'startRental' ? 'safeToProceed' : 'noDamage';
  const cameraTexts = getCameraConfig(product, 'damageReport');
  return (
    <AdaptiveSafeAreaView style={styles.page}>
      {view === 'question' && (
        <>
          <Image source={pictures.kayakOnShore} contentFit="cover" style={styles.picture} />
          <BottomHeaderDual
            onlyShowText
            headerText={t('reportIssue.checkHullText')}
            primaryButtonText={t(`reportIssue.${noDamageText}`)}
            secondaryButtonText={t('reportIssue.reportDamage')}
            isLoadingPrimary={submission.isBusy}
            onPrimaryButtonPress={handleSafeToProceed}
            onSecondaryButtonPress={handleReportDamage}
          />
        </>
      )}
      {view === 'hull photo' && (
        <CameraWithSheet
          showBackButton
          onBack={() => {
            void Analytics.track('hull_photo_capture_cancelled', check);
            leaveCamera();
          }}
          onBackKey={onBackKey}
          sheetHeaderText={cameraTexts.sheetHeaderText}
          sheetImageSource={cameraTexts.sheetImageSource}
          sheetDescriptionText={cameraTexts.sheetDescriptionText}
          previewHeaderText={cameraTexts.confirmationText}
          primaryButtonText={t('reportIssue.confirm')}
          secondaryButtonText={t('reportIssue.retake')}
          isLoadingPrimary={submission.isBusy}
          onPhotoCapture={submission.handleHullPhoto}
          onWithoutPhoto={submission.continueWithoutHullPhoto}
        />
      )}
      {view === 'damage report' && (
        <DamageReportFlow
          rentalId={rental_id}
          source={source}
          hardwareProductName={product}
          isLoading={submission.isBusy}
          onComplete={submission.handleDamageReportComplete}
          onWithoutPhoto={submission.continueWithoutDamagePhoto}
          onCancel={() => {
            void Analytics.track('damage_report_cancelled', check);
            leaveCamera();
          }}
          onBackKey={onBackKey}
        />
      )}
    </AdaptiveSafeAreaView>
  );
}

function useTrackOpening(params: HullCheckParams) {
  const trackOpening = useEffectEvent(() => {
    void Analytics.track('hull_check_screen_viewed', {
      rental_id: params.rental_id,
      source: params.source ?? 'unknown',
      user_report_damage: String(params.user_report_damage ?? false),
      user_reported_no_damage: String(params.user_reported_no_damage ?? false),
      is_recovery: params.recovery ?? false,
    });
  });
  useEffect(() => trackOpening(), []);
}

/** Riders who have answered the question on the return screen are not asked again. */
function firstView({
  user_report_damage,
  user_reported_no_damage,
}: HullCheckParams): HullCheckView {
  if (user_report_damage) return 'damage report';
  return user_reported_no_damage ? 'hull photo' : 'question';
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  picture: { flex: 1 },
});
