import type { ImageSource } from 'expo-image';

import { PhotoCapture } from '@/shell/components/PhotoCapture';

export type CameraWithSheetProps = {
  /** Gets the photo's local address and, with `showNote`, what the rider wrote. */
  onPhotoCapture?: (uri: string, note?: string) => void;
  /** Leaves the camera. */
  onBack?: () => void;
  /** Opens with this photo instead of the live camera. */
  existingPhoto?: string;
  isLoadingPrimary?: boolean;
  sheetHeaderText?: string;
  sheetImageSource?: ImageSource | number;
  sheetDescriptionText?: string;
  previewHeaderText?: string;
  primaryButtonText?: string;
  secondaryButtonText?: string;
  showOnlyPrimaryButton?: boolean;
  showNote?: boolean;
  notePlaceholder?: string;
  /** Hands a photo over at once, without showing it. */
  skipConfirmation?: boolean;
  /** Shows a back arrow over the live camera, if there is an `onBack`. */
  showBackButton?: boolean;
};

/** The full-screen camera, with a sheet that says what to photograph. */
export function CameraWithSheet({ onPhotoCapture, onBack, existingPhoto }: CameraWithSheetProps) {
  return (
    <PhotoCapture onPhotoCapture={onPhotoCapture} onBack={onBack} existingPhoto={existingPhoto} />
  );
}
