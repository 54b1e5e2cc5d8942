import { Suspense } from 'react';
import { View } from 'react-native';

import { lazyPart } from '@/shell/lazyPart';

import type { InstructionSheetProps } from './InstructionSheet.types';

// What it drags and animates with is a large download.
const CameraInstructionSheet = lazyPart(async () => ({
  default: (await import('./CameraInstructionSheet')).CameraInstructionSheet,
}));

export function InstructionSheet(props: InstructionSheetProps) {
  const shutterAlone = <View style={{ paddingBottom: 40 }}>{props.captureButton}</View>;
  return (
    <Suspense fallback={shutterAlone}>
      <CameraInstructionSheet {...props} />
    </Suspense>
  );
}
