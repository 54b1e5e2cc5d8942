import { bluetoothLocking, stepsInOrder } from './stepParts';
import * as steps from './steps';

// The steps that open a locker right after the start of a rental, and again during it.

export const nokePadLockStart = stepsInOrder(
  [steps.openPadlock, steps.relockPadlock, steps.takePhotoAndStay],
  bluetoothLocking,
);

export const swingStart = stepsInOrder(
  [steps.openSwingLock, steps.relockSwingLock, steps.takePhotoAndStay],
  bluetoothLocking,
);

// `triggerNextStep: false`: the only step stays the current one after the lock has opened.
export const tHandleStart = stepsInOrder(
  [{ ...steps.openTHandle, nextStepState: 'returnedPadlock', triggerNextStep: false }],
  bluetoothLocking,
);
