import { translateEndRental as text } from '@/localisation';

import {
  confirmation,
  confirmButton,
  inOrder,
  openPadlock,
  openSwingLock,
  openTHandle,
  overBluetooth,
  photo,
} from './steps';

// What riders do with the lock of their locker right after the rental has started.

export const nokePadLockStart = inOrder(
  [
    openPadlock,
    confirmation({
      id: 'lockPadlock',
      title: text('steps.relockPadlock.title'),
      nextStepState: 'takingPhoto',
      notExpanded: true,
    }),
    photo,
  ],
  overBluetooth,
);

export const swingStart = inOrder(
  [
    openSwingLock,
    confirmation({
      id: 'lockPadlock',
      title: text('steps.relockPadlock.title'),
      nextStepState: 'takingPhoto',
      preExpanded: true,
      props: confirmButton('endRental.steps.relockPadlock.title'),
    }),
    photo,
  ],
  overBluetooth,
);

// Its one step stays the current one after the lock has opened.
export const tHandleStart = inOrder([{ ...openTHandle, triggerNextStep: false }], overBluetooth);
