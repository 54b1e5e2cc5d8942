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
  earlyEndCompleted: boolean;
  /** What the last rental was of. */
  hardwareName?: string;
};

export function QrScanner({
  qrCode: codeOfLink,
  reportedDamage,
  earlyEndCompleted,
  hardwareName,
}: QrScannerProps) {
  const { tc } = useAppTranslation();
  const [qrCode] = useState(codeOfLink);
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

/** Checks the code of a link once. True until that has failed; if it succeeds, the screen goes. */
function useLinkedCode(code: string | undefined, checkCode: CheckCode, stopCheck: () => void) {
  const { user } = useAuth();
  const isSignedIn = Boolean(user.phone && user.userToken);
  const [failedCode, setFailedCode] = useState<string>();

  const check = useEffectEvent(checkCode);
  useEffect(() => {
    if (!code || !isSignedIn) return;
    // Left in the address, it would be sent again when a browser's back button returns to it.
    router.setParams({ qr_code: undefined });
    void check(code).then(outcome => {
      if (outcome !== 'opened') setFailedCode(code);
    });
    return stopCheck;
  }, [code, isSignedIn, stopCheck]);

  return Boolean(code) && code !== failedCode;
}
