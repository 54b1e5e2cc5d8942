import { router } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useEffectEvent, useState } from 'react';

import { useAppTranslation } from '@/localisation';
import { Analytics } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import { Column, Spinner, Text } from '@/theme';
import { brand } from '@/theme/brand';

import { ScanView } from './ScanView';
import { useCodeCheck, type CheckCode } from './useCodeCheck';
import { useScanToast } from './useScanToast';

type QrScannerProps = {
  /** The code of a link that the rider followed: it is checked at once. */
  qrCode?: string;
  /** The last rental ended because of damage found at its start. */
  reportedDamage: boolean;
  /** The last rental ended early, free of charge. */
  earlyEndCompleted: boolean;
  /** The unit of the last rental. */
  hardwareName?: string;
};

export function QrScanner({
  qrCode,
  reportedDamage,
  earlyEndCompleted,
  hardwareName,
}: QrScannerProps) {
  const { tc } = useAppTranslation();
  // Kept in state, because `useLinkedCodeCheck` removes the code from the URL.
  const [linkedCode] = useState(qrCode);
  const { checkCode, stopCheck, isChecking } = useCodeCheck();
  const isOpeningLink = useLinkedCodeCheck(linkedCode, checkCode, stopCheck);
  const showToast = useScanToast();

  const showNotChargedToast = useEffectEvent(() => {
    const title =
      reportedDamage && hardwareName
        ? `${tc('cameraScanner.scanNew')} ${hardwareName}`
        : tc('cameraScanner.scanNewEquipment');
    showToast({ type: 'info', title, message: tc('cameraScanner.lastRentalNotCharged') });
  });
  const wasNotCharged = reportedDamage || earlyEndCompleted;
  useEffect(() => {
    if (wasNotCharged) showNotChargedToast();
  }, [wasNotCharged]);

  useEffect(() => void Analytics.trackScreenView('QR Scanner'), []);

  if (isOpeningLink) {
    return (
      <Column flex={1} alignItems="center" justifyContent="center" gap={16} backgroundColor="white">
        <StatusBar style="dark" />
        <Text fontSize={18}>{tc('cameraScanner.processingCode')}</Text>
        <Spinner color={brand.teal} />
      </Column>
    );
  }
  return (
    <ScanView
      linkedCode={linkedCode}
      isChecking={isChecking}
      checkCode={checkCode}
      canGoBack={!earlyEndCompleted}
    />
  );
}

/** Checks the code of a link. Returns true until the check fails; if it succeeds, the unit's screen opens. */
function useLinkedCodeCheck(code: string | undefined, checkCode: CheckCode, stopCheck: () => void) {
  const { user } = useAuth();
  const isSignedIn = Boolean(user.phone && user.userToken);
  const [hasFailed, setFailed] = useState(false);

  const check = useEffectEvent(checkCode);
  useEffect(() => {
    if (!code || !isSignedIn) return;
    // Otherwise the code would be checked again when a browser's back button returns to this address.
    router.setParams({ qr_code: undefined });
    void check(code).then(outcome => {
      if (outcome !== 'opened') setFailed(true);
    });
    return stopCheck;
  }, [code, isSignedIn, stopCheck]);

  return Boolean(code) && !hasFailed;
}
