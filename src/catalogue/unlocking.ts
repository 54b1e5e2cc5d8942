import { bluetoothLocking, confirmButtonProps, stepsInOrder } from './stepParts';
import {
  openPadlock,
  openSwingLock,
  openTHandle,
  photoWithoutNextStep,
  relockPadlock,
} from './steps';

// The steps that open a locker right after the start of a rental, and again during it.

export const nokePadLockStart = stepsInOrder(
  [openPadlock, relockPadlock, photoWithoutNextStep],
  bluetoothLocking,
);

export const swingStart = stepsInOrder(
  [
    openSwingLock,
    {
      ...relockPadlock,
      notExpanded: false,
      preExpanded: true,
      props: {
        ...relockPadlock.props,
        ...confirmButtonProps('endRental.steps.relockPadlock.title'),
      },
    },
    photoWithoutNextStep,
  ],
  bluetoothLocking,
);

// `triggerNextStep: false`: the only step stays the current one after the lock has opened.
export const tHandleStart = stepsInOrder(
  [{ ...openTHandle, nextStepState: 'returnedPadlock', triggerNextStep: false }],
  bluetoothLocking,
);
