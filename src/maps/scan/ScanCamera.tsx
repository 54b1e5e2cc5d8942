import { useIsFocused } from 'expo-router';
import { Suspense, useDeferredValue, useEffect, useEffectEvent, useState } from 'react';
import { AppState, Platform, StyleSheet } from 'react-native';

import { QrCamera } from './QrCamera';

const START_TIMEOUT_MS = 10_000;
const qrCodesOnly = { barcodeTypes: ['qr' as const] };

/**
 * Zooms in about twofold, because many iPhones cannot focus on a code that is near enough to fill the
 * frame. On iOS, expo-camera's zoom factor is the camera's largest factor to the power of this number.
 */
const ZOOM = Platform.OS === 'ios' ? 0.15 : 0;

type ScanCameraProps = {
  isTorchOn: boolean;
  /** Called many times a second while a code is in view. */
  onRead: (text: string) => void;
  /** Called if the camera fails to start or takes too long. It may still start later. */
  onFailure: () => void;
};

/** The camera runs only while riders see it. It starts after the rest of the screen has been drawn. */
export function ScanCamera(props: ScanCameraProps) {
  const isFocused = useIsFocused();
  const isAppActive = useAppActive();
  const isScreenDrawn = useDeferredValue(true, false);

  return isFocused && isAppActive && isScreenDrawn && <RunningCamera {...props} />;
}

function RunningCamera({ isTorchOn, onRead, onFailure }: ScanCameraProps) {
  const [isReady, setReady] = useState(false);
  const reportFailure = useEffectEvent(onFailure);

  useEffect(() => {
    if (isReady) return;
    const timer = setTimeout(() => reportFailure(), START_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [isReady]);

  return (
    <Suspense>
      <QrCamera
        style={StyleSheet.absoluteFill}
        barcodeScannerSettings={qrCodesOnly}
        // iOS resets torch and zoom while the camera starts: https://github.com/expo/expo/issues/36352
        enableTorch={isTorchOn && isReady}
        zoom={isReady ? ZOOM : 0}
        onBarcodeScanned={({ data }) => onRead(data)}
        onCameraReady={() => setReady(true)}
        onMountError={onFailure}
      />
    </Suspense>
  );
}

function useAppActive() {
  const [isActive, setActive] = useState(true);

  useEffect(() => {
    const subscription = AppState.addEventListener('change', state =>
      setActive(state === 'active'),
    );
    return () => subscription.remove();
  }, []);

  return isActive;
}
