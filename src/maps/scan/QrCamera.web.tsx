import { CameraView, type CameraViewProps } from 'expo-camera';
import { useEffect, useRef, useState } from 'react';
import decoderUrl from 'zxing-wasm/reader/zxing_reader.wasm';

import { loadWithRetry } from '@/shell/loadWithRetry';

let decoderLoading: Promise<void> | undefined;

/** Shows the camera's picture at once, and reads codes as soon as the decoder has loaded. */
export function QrCamera({ onBarcodeScanned, ...props }: CameraViewProps) {
  const [canRead, setCanRead] = useState(false);
  // On the web, expo-camera 57 only ever calls the first callback that it got:
  // https://github.com/expo/expo/issues/20404
  const latestCallback = useRef(onBarcodeScanned);

  useEffect(() => {
    latestCallback.current = onBarcodeScanned;
  });

  useEffect(() => {
    decoderLoading ??= loadWithRetry(loadDecoder);
    void decoderLoading.then(() => setCanRead(true));
  }, []);

  return (
    <CameraView
      {...props}
      onBarcodeScanned={canRead ? code => latestCallback.current?.(code) : undefined}
    />
  );
}

/** For browsers without a `BarcodeDetector`. By default, expo-camera would load one from a CDN. */
async function loadDecoder() {
  if ('BarcodeDetector' in globalThis) return;
  const response = await fetch(decoderUrl);
  if (!response.ok) throw new Error(`The reader of codes is missing: ${response.status}`);
  const wasmBinary = await response.arrayBuffer();
  // Import this only after the download: the import defines `BarcodeDetector`, so a retry after a failed
  // download would otherwise return early, without a decoder.
  const { prepareZXingModule } = await import('barcode-detector');
  prepareZXingModule({ overrides: { wasmBinary } });
}
