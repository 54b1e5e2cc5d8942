import { translateEndRental as text } from '@/localisation';

import type { EndRentalStepProps, StepIcon, StepProgress } from './endRental.types';
import { type Picture, pictures } from './pictures';
import {
  confirmation,
  confirmButton,
  inOrder,
  instruction,
  items,
  notch,
  openPadlock,
  openSwingLock,
  openTHandle,
  overBluetooth,
  photo,
  type Step,
} from './steps';

const photoThenVoucher: Step = { ...photo, nextStepState: 'voucher' };

function location(nextStepState: StepProgress, props?: EndRentalStepProps): Step {
  return {
    id: 'location',
    title: text('steps.location.title'),
    componentType: 'location',
    nextStepState,
    locationRequired: true,
    props: { mustShowIcon: true, ...props },
  };
}

// Kayaks

function kayakSteps(first: number, last: number): Step[] {
  return [
    {
      id: 'returned',
      title: text('steps.returned.title'),
      componentType: 'custom',
      nextStepState: 'locking',
      props: {
        stepName: `Return Items (${first}/${last})`,
        notchPosition: notch('right', 30),
        items: items('kayak', 'lifeVest', 'propeller'),
        buttonConfig: {
          text: 'All Items Returned',
          items: items('kayak', 'lifeVest', 'propeller'),
        },
      },
    },
    {
      id: 'doorIsLock',
      title: text('steps.doorIsLock.title'),
      componentType: 'custom',
      nextStepState: 'takingPhoto',
      props: {
        stepName: `Lock the Door (${first + 1}/${last})`,
        buttonConfig: { text: 'Door is Locked', items: items('lock') },
      },
    },
    {
      ...photo,
      props: {
        ...photo.props,
        stepName: `Items Photo (${first + 2}/${last})`,
        buttonConfig: { text: 'Rental Photo', items: items('camera') },
      },
    },
  ];
}

/** For everything that the catalogue does not know. */
export const defaultEndRentalConfig = inOrder(kayakSteps(1, 3), { newConfigKayak: true });

export const defaultEndRentalConfigv2 = inOrder(
  [
    {
      id: 'damageReport',
      title: text('steps.damageReport.title'),
      componentType: 'custom',
      nextStepState: 'returned',
      props: {
        stepName: 'Return Items (1/4)',
        buttonConfig: {
          text: 'Check the hull for cracks, holes, and missing/damaged accessories:',
          items: items('lock'),
        },
      },
    },
    ...kayakSteps(2, 4),
  ],
  {
    newConfigKayak: true,
    cameraSheetImages: { endRental: pictures.kayakLocking, damageReport: pictures.kayakHull },
  },
);

// Bikes and scooters

const bikePictures = { endRental: pictures.bikeReturn, damageReport: pictures.bike };
const eBikePictures = { endRental: pictures.eBikeReturn, damageReport: pictures.eBikeReturn };

function ringLock(picture: Picture) {
  return instruction('ringLock', picture, {
    id: 'ringLock',
    nextStepState: 'locking2',
    preExpanded: true,
    props: overBluetooth,
  });
}

function cableLock(picture: Picture, props: EndRentalStepProps) {
  return instruction('cableLock', picture, {
    id: 'cableLock',
    nextStepState: 'takingPhoto',
    preExpanded: true,
    props: { ...overBluetooth, ...props },
  });
}

export const axaLockV1 = inOrder(
  [
    location('locking'),
    ringLock(pictures.axaRingLock),
    cableLock(pictures.axaLocking, {
      detectCableLock: false,
      ...confirmButton('endRental.steps.cableLock.accessibilityButtonCableLock'),
    }),
    photoThenVoucher,
  ],
  { ...overBluetooth, cameraSheetImages: bikePictures },
);

export const axaLockV2 = inOrder(
  [
    location('locking'),
    ringLock(pictures.axaLocking),
    cableLock(pictures.axaCableLock, { detectCableLock: true }),
    photoThenVoucher,
  ],
  { ...overBluetooth, cameraSheetImages: bikePictures },
);

/** For a bike whose lock could not be opened when the rental began. */
export const axaLockBleFailure = inOrder([location('takingPhoto'), photoThenVoucher]);

export const scooter = inOrder([location('takingPhoto', { canRepeat: true }), photoThenVoucher], {
  cameraSheetImages: eBikePictures,
});

export const kingMeter = inOrder(
  [
    location('locking', { canRepeat: true }),
    instruction('rackLock', pictures.rackLock, {
      id: 'rackLock',
      nextStepState: 'takingPhoto',
      preExpanded: true,
    }),
    photoThenVoucher,
  ],
  { cameraSheetImages: eBikePictures },
);

export const omniNoCable = inOrder(
  [
    location('locking'),
    instruction('ringLockOmniNoCable', pictures.omniRingLock, {
      id: 'ringLockOmniNoCable',
      nextStepState: 'takingPhoto',
      preExpanded: true,
    }),
    photoThenVoucher,
  ],
  { cameraSheetImages: bikePictures },
);

export const omniObl2 = inOrder(
  [
    {
      id: 'unlockOmniPadlock',
      title: text('steps.unlockPadlock.title'),
      componentType: 'info',
      nextStepState: 'lockOmniPadlock',
      props: {
        stepName: 'Unlock (1/2)',
        buttonConfig: { text: 'Open Lock', items: items('lock') },
      },
    },
    {
      id: 'lockOmniPadlock',
      title: text('steps.lockPadlock.title'),
      componentType: 'custom',
      nextStepState: 'completed',
      props: {
        stepName: 'Lock (2/2)',
        mustShowIcon: true,
        imageInfo: pictures.omniInstruction,
        buttonConfig: { text: 'Ring Lock is Locked', items: items('lock') },
        ...overBluetooth,
      },
    },
  ],
  { ...overBluetooth, newConfigKayak: true },
);

export const onBikeShareLock = inOrder(
  [
    instruction('dockBike', pictures.onBikeLock, {
      id: 'swingLock',
      nextStepState: 'takingPhoto',
      props: { doNotAutoUnlock: true, ...confirmButton('endRental.steps.dockBike.locked') },
    }),
    photoThenVoucher,
  ],
  { ...overBluetooth, cameraSheetImages: bikePictures },
);

// Lockers and rooms

const lockerPictures = { endRental: pictures.tHandle, damageReport: pictures.tHandle };

function itemsRemoved(props?: EndRentalStepProps) {
  return confirmation({
    id: 'returnedBikeRoom',
    title: text('steps.returnedBikeRoom.title'),
    nextStepState: 'locking2',
    preExpanded: true,
    props: { ...confirmButton('endRental.steps.returnedBikeRoom.title'), ...props },
  });
}

export const thandle = inOrder(
  [
    { ...openTHandle, props: { ...openTHandle.props, mustShowIcon: false } },
    itemsRemoved({ canNotRepeat: true }),
    confirmation({
      id: 'tHandleLock',
      title: text('steps.tHandleLock.title'),
      nextStepState: 'takingPhoto',
      preExpanded: true,
      props: { ...confirmButton('endRental.steps.tHandleLock.title'), canNotRepeat: true },
    }),
    { ...photoThenVoucher, title: text('steps.photo.titleLocker') },
  ],
  { ...overBluetooth, customUnlockFlow: true, cameraSheetImages: lockerPictures },
);

export const bikeRoom = inOrder(
  [
    confirmation({
      id: 'returnedBikeRoom',
      title: text('steps.returnedBikeRoom.title'),
      nextStepState: 'voucher',
      notExpanded: true,
    }),
  ],
  { cameraSheetImages: lockerPictures },
);

export const nokePadLock = inOrder(
  [
    openPadlock,
    itemsRemoved(),
    confirmation({
      id: 'lockPadlock',
      title: text('steps.lockPadlock.title'),
      nextStepState: 'takingPhoto',
      notExpanded: true,
    }),
    photoThenVoucher,
  ],
  {
    ...overBluetooth,
    customUnlockFlow: true,
    urlCustomFlow: '/noke/startRental/[id]',
    cameraSheetImages: { endRental: pictures.padlock, damageReport: pictures.bike },
  },
);

export const swingEnd = inOrder(
  [
    openSwingLock,
    itemsRemoved(),
    confirmation({
      id: 'lockSwingLock',
      title: text('steps.lockSwingLock.title'),
      nextStepState: 'takingPhoto',
      preExpanded: true,
      props: confirmButton('endRental.steps.tHandleLock.title'),
    }),
    photoThenVoucher,
  ],
  {
    ...overBluetooth,
    customUnlockFlow: true,
    urlCustomFlow: '/swing/startRental/[id]',
    cameraSheetImages: lockerPictures,
  },
);

// Lawn games

function lawnGame(...pieces: StepIcon[]) {
  return inOrder(
    [
      {
        id: 'returned',
        title: text('steps.returned.title'),
        componentType: 'checkbox',
        nextStepState: 'locking',
        props: {
          notchPosition: notch('right', 30),
          checkboxes: items(...pieces),
          actionButton: { text: text('steps.buttons.openDoor') },
        },
      },
      confirmation({
        id: 'doorIsLock',
        title: text('steps.doorIsLock.title'),
        nextStepState: 'takingPhoto',
      }),
      photoThenVoucher,
    ],
    { cameraSheetImages: { endRental: pictures.kayakLocking, damageReport: pictures.lawnGames } },
  );
}

export const cornholeEndRentalConfig = lawnGame('docs');
export const tableTenisEndRentalConfig = lawnGame('tennisRacket', 'tennisBall');
export const bocceBallEndRentalConfig = lawnGame('bocceBalls', 'bocceMiniBall');
export const discGoldEndRentalConfig = lawnGame('discGolf', 'discBag');
export const volleyballEndRentalConfig = lawnGame('volleyball');
export const pickleballEndRentalConfig = lawnGame('pickleballRackets', 'pickleballs');
export const puttinEndRentalConfig = lawnGame('puttingBat', 'puttingBall');
