import { translateEndRental as text } from '@/localisation';

import type { StepIcon } from './endRental.types';
import { pictures } from './pictures';
import { inOrder, items, overBluetooth, type Step } from './stepParts';
import * as steps from './steps';

const { location, photo } = steps;

/** In lists with one large button at the bottom, which needs a name for each step. */
const named = (step: Step, stepName: string): Step => ({
  ...step,
  props: { ...step.props, stepName },
});

const bikePictures = { endRental: pictures.bikeReturn, damageReport: pictures.bike };
const eBikePictures = { endRental: pictures.eBikeReturn, damageReport: pictures.eBikeReturn };
const lockerPictures = { endRental: pictures.tHandle, damageReport: pictures.tHandle };

// Kayaks

const rentalPhoto: Step = {
  ...steps.lastPhoto,
  props: { ...photo.props, buttonConfig: { text: 'Rental Photo', items: items('camera') } },
};

/** For everything that the catalogue does not know. */
export const defaultEndRentalConfig = inOrder(
  [
    named(steps.returnKayak, 'Return Items (1/3)'),
    named(steps.closeKayakDoor, 'Lock the Door (2/3)'),
    named(rentalPhoto, 'Items Photo (3/3)'),
  ],
  { newConfigKayak: true },
);

export const defaultEndRentalConfigv2 = inOrder(
  [
    named(steps.checkHull, 'Return Items (1/4)'),
    named(steps.returnKayak, 'Return Items (2/4)'),
    named(steps.closeKayakDoor, 'Lock the Door (3/4)'),
    named(rentalPhoto, 'Items Photo (4/4)'),
  ],
  {
    newConfigKayak: true,
    cameraSheetImages: { endRental: pictures.kayakLocking, damageReport: pictures.kayakHull },
  },
);

// Bikes and scooters

export const axaLockV1 = inOrder(
  [location(), steps.closeRing(pictures.axaRingLock), steps.confirmCable, photo],
  { ...overBluetooth, cameraSheetImages: bikePictures },
);

export const axaLockV2 = inOrder(
  [location(), steps.closeRing(pictures.axaLocking), steps.insertCable, photo],
  { ...overBluetooth, cameraSheetImages: bikePictures },
);

/** For a bike whose lock could not be opened when the rental began: nobody can take it elsewhere. */
export const axaLockBleFailure = inOrder([
  { ...location(), mayStay: true, photoFollows: true },
  photo,
]);

/**
 * For one whose lock may have opened later. It has been tried in vain before, and nobody knows whether
 * its cable was ever taken out. The lock comes first: its rider may have gone on without the bike.
 */
export const axaLockUnheard = inOrder(
  [steps.closeRing(pictures.axaLocking, { attempts: 2 }), location(), photo],
  { ...overBluetooth, cameraSheetImages: bikePictures },
);

export const scooter = inOrder([location({ canRepeat: true }), photo], {
  cameraSheetImages: eBikePictures,
});

export const kingMeter = inOrder([location({ canRepeat: true }), steps.lockToRack, photo], {
  cameraSheetImages: eBikePictures,
});

export const omniNoCable = inOrder([location(), steps.slideRing, photo], {
  rideLock: 'omni',
  cameraSheetImages: bikePictures,
});

export const omniObl2 = inOrder([steps.openOmniLock, steps.closeOmniLock], {
  ...overBluetooth,
  newConfigKayak: true,
});

export const onBikeShareLock = inOrder([steps.dockBike, photo], {
  ...overBluetooth,
  cameraSheetImages: bikePictures,
});

// Lockers and rooms

const removeItemsForGood: Step = {
  ...steps.removeItems,
  props: { ...steps.removeItems.props, canNotRepeat: true },
};

export const thandle = inOrder(
  [
    { ...steps.openTHandle, props: { ...steps.openTHandle.props, mustShowIcon: false } },
    removeItemsForGood,
    steps.closeTHandle,
    { ...photo, title: text('steps.photo.titleLocker') },
  ],
  {
    ...overBluetooth,
    rideLock: 'velkaro',
    customUnlockFlow: true,
    cameraSheetImages: lockerPictures,
  },
);

export const bikeRoom = inOrder(
  [
    {
      ...steps.removeItems,
      preExpanded: false,
      notExpanded: true,
      props: { ...steps.removeItems.props, accessibilityButton: undefined },
    },
  ],
  { cameraSheetImages: lockerPictures },
);

export const nokePadLock = inOrder(
  [steps.openPadlock, steps.removeItems, steps.closePadlock, photo],
  {
    ...overBluetooth,
    customUnlockFlow: true,
    urlCustomFlow: '/noke/startRental/[id]',
    cameraSheetImages: { endRental: pictures.padlock, damageReport: pictures.bike },
  },
);

export const swingEnd = inOrder(
  [steps.openSwingLock, steps.removeItems, steps.closeSwingLock, photo],
  {
    ...overBluetooth,
    customUnlockFlow: true,
    urlCustomFlow: '/swing/startRental/[id]',
    cameraSheetImages: lockerPictures,
  },
);

// Lawn games

const lawnGame = (...pieces: StepIcon[]) =>
  inOrder([steps.returnPieces(...pieces), steps.closeDoor, photo], {
    isLawnGame: true,
    cameraSheetImages: { endRental: pictures.kayakLocking, damageReport: pictures.lawnGames },
  });

export const cornholeEndRentalConfig = lawnGame('docs');
export const tableTenisEndRentalConfig = lawnGame('tennisRacket', 'tennisBall');
export const bocceBallEndRentalConfig = lawnGame('bocceBalls', 'bocceMiniBall');
export const discGoldEndRentalConfig = lawnGame('discGolf', 'discBag');
export const volleyballEndRentalConfig = lawnGame('volleyball');
export const pickleballEndRentalConfig = lawnGame('pickleballRackets', 'pickleballs');
export const puttinEndRentalConfig = lawnGame('puttingBat', 'puttingBall');
