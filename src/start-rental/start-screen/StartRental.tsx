import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { Redirect, useFocusEffect, useIsFocused } from 'expo-router';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { getStartRentalConfig } from '@/catalogue/startRentalConfigs';
import type { StartRentalParams } from '@/rental/routes';
import { useMarkLockInUse } from '@/services/locks';
import { useDisableGestures } from '@/shell/back-button';
import { onHardwareBack } from '@/shell/platform/hardwareBack';
import { useAppLifecycle } from '@/steps/kit';

import { useRentPress } from '../runner/rentPress';
import { useStartRental } from '../runner/useStartRental';
import { BackgroundPictures } from './BackgroundPictures';
import { LoadingScanAnimation } from './LoadingScanAnimation';
import { UnlockingPage } from './UnlockingPage';
import { useLastWord } from './useLastWord';
import { useLeaveAfterFailure } from './useLeaveAfterFailure';

type StartRentalProps = { params: StartRentalParams };

/** Leads to the unit when nobody has pressed "Rent", and from there to a rental that runs already. */
export function StartRental({ params }: StartRentalProps) {
  if (useRentPress()) return <Unlocking params={params} />;
  return <Redirect href={{ pathname: '/hardware/[id]', params: { id: params.hardware_id } }} />;
}

/** What the rider sees from "Rent" to an open lock. There is no way back from here. */
function Unlocking({ params }: StartRentalProps) {
  const { hardware_id, hardware_product_name: hardwareProductName } = params;
  const start = useStartRental(params);
  const { currentState, error, rental } = start;
  useLeaveAfterFailure(error, { rentalGid: rental?.id, bleHandler: params.bleHandler });
  useLastWord(params, start);
  useAppLifecycle('start_rental', { hardware_id });
  useDisableGestures(true);
  useFocusEffect(useCallback(() => onHardwareBack(() => true), []));
  useMarkLockInUse(useIsFocused(), hardware_id);
  useFocusEffect(stayAwake);

  const { customUnlockingPage, customUnlockingPageMode, images } =
    getStartRentalConfig(hardwareProductName);
  const page = customUnlockingPage && images.rental.find(image => image.customUnlockingPage);
  const isPageShown = customUnlockingPageMode === 'always' || currentState === 'unlocking';

  return (
    <View style={styles.screen}>
      {page && isPageShown ? (
        <UnlockingPage {...page} />
      ) : (
        <BackgroundPictures images={images.rental.filter(image => !image.customUnlockingPage)} />
      )}
      <LoadingScanAnimation state={currentState} hardwareProductName={hardwareProductName} />
    </View>
  );
}

/** Most phones lock themselves after half a minute, and stop the app before a lock's last attempt. */
function stayAwake() {
  activateKeepAwakeAsync().catch(() => {});
  return () => void deactivateKeepAwake().catch(() => {});
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'black' },
});
