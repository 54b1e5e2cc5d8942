import { confirmButton, inOrder, overBluetooth } from './stepParts';
import { lastPhoto, openPadlock, openSwingLock, openTHandle, relockPadlock } from './steps';

// What riders do with the lock of their locker right after the rental has started.

export const nokePadLockStart = inOrder([openPadlock, relockPadlock, lastPhoto], overBluetooth);

export const swingStart = inOrder(
  [
    openSwingLock,
    {
      ...relockPadlock,
      notExpanded: false,
      preExpanded: true,
      props: { ...relockPadlock.props, ...confirmButton('endRental.steps.relockPadlock.title') },
    },
    lastPhoto,
  ],
  overBluetooth,
);

// Its one step stays the current one after the lock has opened.
export const tHandleStart = inOrder(
  [{ ...openTHandle, nextStepState: 'returnedPadlock', triggerNextStep: false }],
  overBluetooth,
);
