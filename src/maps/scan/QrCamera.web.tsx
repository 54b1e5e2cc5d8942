import { CameraView, type CameraViewProps } from 'expo-camera';
import { lazy, useEffect, useRef } from 'react';
import readerAddress from 'zxing-wasm/reader/zxing_reader.wasm';

import type { QrCameraComponent } from './QrCamera.types';

export const QrCamera: QrCameraComponent = lazy(async () => {
  // Without its reader the camera is still a picture, and codes can be typed.
  await prepareReader().catch(() => {});
  return { default: BrowserCamera };
});

/** Most browsers cannot read codes. What the camera then uses would come from another server. */
async function prepareReader() {
  if ('BarcodeDetector' in globalThis) return;
  const { prepareZXingModule } = await import('barcode-detector');
  prepareZXingModule({ overrides: { locateFile: () => readerAddress } });
}

/** The package goes on calling the first function that it was given: this one calls the newest. */
function BrowserCamera({ onBarcodeScanned, ...props }: CameraViewProps) {
  const newest = useRef(onBarcodeScanned);
  useEffect(() => {
    newest.current = onBarcodeScanned;
  });
  return <CameraView {...props} onBarcodeScanned={code => newest.current?.(code)} />;
}
