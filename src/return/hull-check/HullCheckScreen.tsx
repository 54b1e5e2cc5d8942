import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { getCameraConfig } from '@/catalogue/cameraConfig';
import { pictures } from '@/catalogue/pictures';
import { useAppTranslation } from '@/localisation';
import type { HullCheckParams } from '@/rental/routes';
import { Analytics } from '@/services/analytics';
import { useHullCheck } from '@/services/hull-check';
import { AdaptiveSafeAreaView } from '@/shell/components/AdaptiveSafeAreaView';
import { BottomHeaderDual } from '@/shell/components/BottomHeaderDual';
import { CameraWithSheet } from '@/steps/kit';

import { DamageReportFlow } from './DamageReportFlow';
import { useHullCheckNotices } from './useHullCheckNotices';
import { useHullPhotos } from './useHullPhotos';
import { useLeaveOnceOver } from './useLeaveOnceOver';

/** Is the kayak sound? Asked before the ride, and again when it is returned. */
export function HullCheckScreen(params: HullCheckParams) {
  const { rental_id, source, user_report_damage, user_reported_no_damage } = params;
  const { t } = useAppTranslation();
  const product = useHullCheck().state.pendingHullCheck?.hardwareProductName ?? 'kayak';
  const [view, setView] = useState<'intro' | 'hull' | 'damage'>(
    user_report_damage ? 'damage' : user_reported_no_damage ? 'hull' : 'intro',
  );
  const photos = useHullPhotos(params);
  const onBackKey = useHullCheckNotices(params);
  useLeaveOnceOver(rental_id, view === 'intro');
  const facts = { rental_id, source: source ?? 'unknown' };

  function open(next: 'hull' | 'damage') {
    setView(next);
    if (next === 'hull') void Analytics.track('hull_check_safe_to_proceed', facts);
    else void Analytics.track('damage_report_initiated', { rental_id });
  }

  function cancel() {
    const name = view === 'hull' ? 'hull_photo_capture_cancelled' : 'damage_report_cancelled';
    void Analytics.track(name, facts);
    if (source === 'endRental') photos.cancelReturn();
    else setView('intro');
  }

  if (view === 'damage') {
    return (
      <AdaptiveSafeAreaView style={styles.page}>
        <DamageReportFlow
          rentalId={rental_id}
          source={source}
          hardwareProductName={product}
          isLoading={photos.isBusy}
          onComplete={photos.handleDamageReportComplete}
          onWithoutPhoto={() => photos.goOnWithoutPhoto('damaged')}
          onCancel={cancel}
          onBackKey={onBackKey}
        />
      </AdaptiveSafeAreaView>
    );
  }

  if (view === 'hull') {
    const texts = getCameraConfig(product, 'damageReport');
    return (
      <AdaptiveSafeAreaView style={styles.page}>
        <CameraWithSheet
          showBackButton
          onBack={cancel}
          onBackKey={onBackKey}
          sheetHeaderText={texts.sheetHeaderText}
          sheetImageSource={texts.sheetImageSource}
          sheetDescriptionText={texts.sheetDescriptionText}
          previewHeaderText={texts.confirmationText}
          primaryButtonText={t('reportIssue.confirm')}
          secondaryButtonText={t('reportIssue.retake')}
          isLoadingPrimary={photos.isBusy}
          onPhotoCapture={photos.handleHullPhoto}
          onWithoutPhoto={() => photos.goOnWithoutPhoto('sound')}
        />
      </AdaptiveSafeAreaView>
    );
  }

  return (
    <AdaptiveSafeAreaView style={styles.page}>
      <Image source={pictures.kayakOnShore} contentFit="cover" style={styles.picture} />
      <BottomHeaderDual
        onlyShowText
        headerText={t('reportIssue.checkHullText')}
        primaryButtonText={t(
          source === 'startRental' ? 'reportIssue.safeToProceed' : 'reportIssue.noDamage',
        )}
        secondaryButtonText={t('reportIssue.reportDamage')}
        isLoadingPrimary={photos.isBusy}
        onPrimaryButtonPress={() => open('hull')}
        onSecondaryButtonPress={() => open('damage')}
      />
    </AdaptiveSafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  picture: { flex: 1 },
});
