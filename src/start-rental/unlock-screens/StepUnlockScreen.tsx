import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getCameraConfig } from '@/catalogue/cameraConfig';
import type { EndRentalConfig } from '@/catalogue/endRental.types';
import { nokePadLockStart, swingStart, tHandleStart } from '@/catalogue/unlocking';
import { useAppTranslation } from '@/localisation';
import { Analytics } from '@/services/analytics';
import { oneRentalInput, useProcedures } from '@/services/procedures';
import type { Rental } from '@/services/records';
import { useBackButton, useDisableGestures } from '@/shell/back-button';
import { CloseButton } from '@/shell/components/CloseButton';
import { Notice } from '@/shell/components/Notice';
import { PhotoCapture } from '@/shell/components/PhotoCapture';
import { EndRentalStepFactory, RentalDetailsLayout, StepBar, useStepFlow } from '@/steps';
import { Spinner } from '@/theme';
import { brand } from '@/theme/brand';

import { type StepLock, useLockerPhoto } from './useLockerPhoto';

const stepsByLock: Record<StepLock, EndRentalConfig> = {
  Noke: nokePadLockStart,
  Swing: swingStart,
  THandle: tHandleStart,
};

export type RentalIds = {
  /** The running rental whose locker is opened again. */
  rental_id?: string;
  /** The rental that has just begun. */
  rentalIdPhoto?: string;
};

/** Leads through the use of a locker: unlock it, lock it again, and take a photo of what is inside. */
export function StepUnlockScreen({
  lock,
  rental_id,
  rentalIdPhoto,
}: RentalIds & { lock: StepLock }) {
  const isMidRental = !!rental_id;
  const rentalId = rental_id || rentalIdPhoto || '';
  const { t } = useAppTranslation();
  const { data, isError, refetch } = useQuery(
    useProcedures().rental.queryOptions(oneRentalInput(rentalId)),
  );
  const rental = data?.data?.[0];

  useEffect(() => {
    void Analytics.trackScreenView(`${lock} Start Rental`, { rental_id: rentalId });
  }, [lock, rentalId]);

  if (rental) {
    return (
      <View style={styles.screen}>
        <UnlockSteps lock={lock} rental={rental} isMidRental={isMidRental} />
      </View>
    );
  }
  return (
    <View style={styles.screen}>
      {data || isError ? (
        <Notice text={t('erroroccouredpleasetrylater')} onRetry={refetch} />
      ) : (
        <View style={styles.loading}>
          <Spinner size="large" color={brand.text} accessibilityLabel={t('loading')} />
        </View>
      )}
      <LeaveButton />
    </View>
  );
}

function LeaveButton() {
  const { handleBack } = useBackButton();
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  return (
    <CloseButton
      onPress={handleBack}
      style={[styles.leaveButton, { top: Math.max(top, height * 0.05) }]}
    />
  );
}

type StepsProps = { lock: StepLock; rental: Rental; isMidRental: boolean };

function UnlockSteps({ lock, rental, isMidRental }: StepsProps) {
  const { handleBack } = useBackButton();
  const { height, width } = useWindowDimensions();
  const [isCameraOpen, setCameraOpen] = useState(false);
  useDisableGestures(isCameraOpen);
  const lockerPhoto = useLockerPhoto({ lock, rentalId: rental.id, isMidRental });
  const steps = useStepFlow(stepsByLock[lock], {
    onCameraClick: () => setCameraOpen(true),
    onCancel: handleBack,
  });

  if (isCameraOpen) {
    // The padlock's texts suit every locker: they ask for a photo of the rider's things.
    const { topText, bottomText, confirmationButtonText } = getCameraConfig('noke');
    return (
      <PhotoCapture
        instructionText={topText}
        confirmationText={bottomText}
        primaryButtonText={confirmationButtonText}
        existingPhoto={lockerPhoto.photo}
        isLoadingPrimary={lockerPhoto.isBusy}
        onBack={() => setCameraOpen(false)}
        onPhotoCapture={lockerPhoto.uploadAndLeave}
        onWithoutPhoto={lockerPhoto.leaveScreen}
      />
    );
  }

  const { hardware_product_name, display_name } = rental.hardware ?? {};
  const name = hardware_product_name ?? display_name ?? '';
  return (
    <>
      <RentalDetailsLayout
        bar={<StepBar content={steps.barContent} title="Unlocking" hardwareType={name} />}
      >
        <View
          style={{
            paddingTop: height * 0.3,
            paddingHorizontal: width * 0.05,
            paddingBottom: height * 0.05,
          }}
        >
          {stepsByLock[lock].steps.map(step => (
            <EndRentalStepFactory
              key={step.id}
              {...steps.stepProps(step)}
              rental={rental}
              hardwareProduct={name}
              photo={step.componentType === 'photo' ? lockerPhoto.photo : undefined}
            />
          ))}
        </View>
      </RentalDetailsLayout>
      <LeaveButton />
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  leaveButton: { position: 'absolute', left: 16, backgroundColor: 'white' },
});
