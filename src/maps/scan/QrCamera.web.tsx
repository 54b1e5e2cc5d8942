import { CameraView } from 'expo-camera';
import { useEffect, useRef, useState } from 'react';
import readerAddress from 'zxing-wasm/reader/zxing_reader.wasm';

import { loadPart } from '@/shell/loadPart';

import type { QrCameraComponent } from './QrCamera.types';

let reader: Promise<void> | undefined;

/** Until its reader is there the camera is still a picture, and codes can be typed. */
export const QrCamera: QrCameraComponent = ({ onBarcodeScanned, ...props }) => {
  const [canRead, setCanRead] = useState(false);
  // The package goes on calling the first function that it was given: this one calls the newest.
  const newest = useRef(onBarcodeScanned);

  useEffect(() => {
    newest.current = onBarcodeScanned;
  });

  useEffect(() => {
    reader ??= loadPart(prepareReader);
    void reader.then(() => setCanRead(true));
  }, []);

  return (
    <CameraView
      {...props}
      onBarcodeScanned={canRead ? code => newest.current?.(code) : undefined}
    />
  );
};

/** Most browsers cannot read codes. What the camera then uses would come from another server. */
async function prepareReader() {
  if ('BarcodeDetector' in globalThis) return;
  const download = await fetch(readerAddress);
  if (!download.ok) throw new Error(`The reader of codes is missing: ${download.status}`);
  const wasmBinary = await download.arrayBuffer();
  // Only now: the package also tells the browser that it can read codes.
  const { prepareZXingModule } = await import('barcode-detector');
  prepareZXingModule({ overrides: { wasmBinary } });
}
