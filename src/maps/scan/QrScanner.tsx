import { useRoute } from 'expo-router';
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
  earlyEndCompleted: boolean;
  /** What the last rental was of. */
  hardwareName?: string;
};

export function QrScanner({
  qrCode,
  reportedDamage,
  earlyEndCompleted,
  hardwareName,
}: QrScannerProps) {
  const { tc } = useAppTranslation();
  const { checkCode, stopCheck, isChecking } = useCodeCheck();
  const isOpeningLink = useLinkedCode(qrCode, checkCode, stopCheck);
  const showToast = useScanToast();

  const tellNotCharged = useEffectEvent(() => {
    const title =
      reportedDamage && hardwareName
        ? `${tc('cameraScanner.scanNew')} ${hardwareName}`
        : tc('cameraScanner.scanNewEquipment');
    showToast({ type: 'info', title, message: tc('cameraScanner.lastRentalNotCharged') });
  });
  const wasNotCharged = reportedDamage || earlyEndCompleted;
  useEffect(() => {
    if (wasNotCharged) tellNotCharged();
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
      linkedCode={qrCode}
      isChecking={isChecking}
      checkCode={checkCode}
      canGoBack={!earlyEndCompleted}
    />
  );
}

/**
 * Screens whose link has led to its unit. A browser's back button brings such a screen back, where
 * the code must not throw the rider forward again.
 */
const leftScreens = new Set<string>();

/** Checks the code of a link once. True until that has failed; if it succeeds, the screen goes. */
function useLinkedCode(code: string | undefined, checkCode: CheckCode, stopCheck: () => void) {
  const { user } = useAuth();
  const isSignedIn = Boolean(user.phone && user.userToken);
  const screen = useRoute().key;
  const [doneCode, setDoneCode] = useState(leftScreens.has(screen) ? code : undefined);
  const mustCheck = Boolean(code) && code !== doneCode;

  const check = useEffectEvent(async (linked: string) => {
    if ((await checkCode(linked)) === 'opened') leftScreens.add(screen);
    else setDoneCode(linked);
  });
  useEffect(() => {
    if (!code || !mustCheck || !isSignedIn) return;
    void check(code);
    return stopCheck;
  }, [code, mustCheck, isSignedIn, stopCheck]);

  return mustCheck;
}
