import { useIsFocused } from 'expo-router';
import { Suspense, useDeferredValue, useEffect, useEffectEvent, useState } from 'react';
import { AppState, Platform, StyleSheet } from 'react-native';

import { QrCamera } from './QrCamera';

const LONGEST_START_MS = 10_000;
const qrCodesOnly = { barcodeTypes: ['qr' as const] };

/**
 * The better iPhones see nothing sharply that is nearer than a hand's length. About twice as large, a
 * code fills the frame from there. The number is a power of the largest zoom; on Android, a part of it.
 */
const ZOOM = Platform.OS === 'ios' ? 0.15 : 0;

type ScanCameraProps = {
  hasTorch: boolean;
  /** Called many times a second while a code is in view. */
  onRead: (text: string) => void;
  /** The camera did not start. It may still do so later. */
  onMissing: () => void;
};

/** Fills the screen. It is on only while the rider sees it, and the rest of the screen comes first. */
export function ScanCamera(props: ScanCameraProps) {
  const isFocused = useIsFocused();
  const isAppActive = useAppActive();
  const isScreenDrawn = useDeferredValue(true, false);

  return isFocused && isAppActive && isScreenDrawn && <RunningCamera {...props} />;
}

function RunningCamera({ hasTorch, onRead, onMissing }: ScanCameraProps) {
  const [isReady, setReady] = useState(false);
  const reportMissing = useEffectEvent(onMissing);

  useEffect(() => {
    if (isReady) return;
    const timer = setTimeout(() => reportMissing(), LONGEST_START_MS);
    return () => clearTimeout(timer);
  }, [isReady]);

  return (
    <Suspense>
      <QrCamera
        style={StyleSheet.absoluteFill}
        barcodeScannerSettings={qrCodesOnly}
        // An iPhone loses both as the camera starts: they are set once that is done.
        enableTorch={hasTorch && isReady}
        zoom={isReady ? ZOOM : 0}
        onBarcodeScanned={({ data }) => onRead(data)}
        onCameraReady={() => setReady(true)}
        onMountError={onMissing}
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
