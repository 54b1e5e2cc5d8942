import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { Redirect, useFocusEffect, useIsFocused } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { getStartRentalConfig } from '@/catalogue/startRentalConfigs';
import type { StartRentalParams } from '@/rental/routes';
import { useMarkLockInUse } from '@/services/locks';
import { useDisableGestures } from '@/shell/back-button';
import { onHardwareBack } from '@/shell/platform/hardwareBack';
import { useAppLifecycle } from '@/steps/kit';

import { useWasRentPressed } from '../runner/rentPress';
import { useStartRental } from '../runner/useStartRental';
import { BackgroundPictures } from './BackgroundPictures';
import { LoadingScanAnimation } from './LoadingScanAnimation';
import { UnlockingPage } from './UnlockingPage';
import { useLeaveAfterFailure } from './useLeaveAfterFailure';
import { useResultToastOnUnmount } from './useResultToastOnUnmount';

type StartRentalProps = { params: StartRentalParams };

/** Starts a rental after a press on "Rent". Without one, as after a reload, opens the unit's screen. */
export function StartRental({ params }: StartRentalProps) {
  if (useWasRentPressed()) return <StartProgress params={params} />;
  return <Redirect href={{ pathname: '/hardware/[id]', params: { id: params.hardware_id } }} />;
}

/** What the rider sees between "Rent" and the open lock. The back button and swipes do nothing here. */
function StartProgress({ params }: StartRentalProps) {
  const { hardware_id, hardware_product_name: hardwareProductName } = params;
  const start = useStartRental(params);
  const { currentState, error, rental } = start;
  useLeaveAfterFailure(error, { ...params, rentalGid: rental?.id });
  useResultToastOnUnmount(params, start);
  useAppLifecycle('start_rental', { hardware_id });
  useDisableGestures(true);
  useFocusEffect(ignoreBackKey);
  useMarkLockInUse(useIsFocused(), hardware_id);
  useFocusEffect(keepPhoneAwake);

  const { customUnlockingPageMode, images } = getStartRentalConfig(hardwareProductName);
  const unlockingPage = images.rental.find(image => image.customUnlockingPage);
  const isUnlockingPageDue = customUnlockingPageMode === 'always' || currentState === 'unlocking';

  return (
    <View style={styles.screen}>
      {unlockingPage && isUnlockingPageDue ? (
        <UnlockingPage {...unlockingPage} />
      ) : (
        <BackgroundPictures images={images.rental.filter(image => !image.customUnlockingPage)} />
      )}
      <LoadingScanAnimation state={currentState} hardwareProductName={hardwareProductName} />
    </View>
  );
}

const ignoreBackKey = () => onHardwareBack(() => true);

/** Most phones lock after half a minute, which would stop the app before its last attempt to unlock. */
function keepPhoneAwake() {
  // If Android closed this screen during an earlier start, expo-keep-awake 57 still takes the phone for awake.
  deactivateKeepAwake().catch(() => {});
  activateKeepAwakeAsync().catch(() => {});
  return () => void deactivateKeepAwake().catch(() => {});
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'black' },
});
