import { translateEndRental } from '@/localisation';

import type { StepItemIcon } from './endRental.types';
import { pictures } from './pictures';
import { bluetoothLocking, type StepDefinition, stepItems, stepsInOrder } from './stepParts';
import * as steps from './steps';

const { confirmLocation, takePhoto } = steps;

/** Sets the header above the large button of a `newConfigKayak` list. */
const withStepName = (step: StepDefinition, stepName: string): StepDefinition => ({
  ...step,
  props: { ...step.props, stepName },
});

const bikePictures = { endRental: pictures.bikeCamera, damageReport: pictures.bike };
const eBikePictures = { endRental: pictures.eBikeCamera, damageReport: pictures.eBikeCamera };
const lockerPictures = { endRental: pictures.tHandle, damageReport: pictures.tHandle };

// Kayaks

const rentalPhoto: StepDefinition = {
  ...steps.takePhotoAndStay,
  props: { ...takePhoto.props, buttonConfig: { text: 'Rental Photo', items: stepItems('camera') } },
};

/** For hardware that is not in the catalogue. */
export const defaultEndRentalConfig = stepsInOrder(
  [
    withStepName(steps.returnKayak, 'Return Items (1/3)'),
    withStepName(steps.closeKayakDoor, 'Lock the Door (2/3)'),
    withStepName(rentalPhoto, 'Items Photo (3/3)'),
  ],
  { newConfigKayak: true },
);

export const defaultEndRentalConfigv2 = stepsInOrder(
  [
    withStepName(steps.checkHull, 'Return Items (1/4)'),
    withStepName(steps.returnKayak, 'Return Items (2/4)'),
    withStepName(steps.closeKayakDoor, 'Lock the Door (3/4)'),
    withStepName(rentalPhoto, 'Items Photo (4/4)'),
  ],
  {
    newConfigKayak: true,
    cameraSheetImages: { endRental: pictures.kayakLocking, damageReport: pictures.kayakHull },
  },
);

// Bikes and scooters

export const axaLockV1 = stepsInOrder(
  [confirmLocation(), steps.closeRing(pictures.axaRingLock), steps.confirmCable, takePhoto],
  { ...bluetoothLocking, cameraSheetImages: bikePictures },
);

export const axaLockV2 = stepsInOrder(
  [confirmLocation(), steps.closeRing(pictures.axaLocking), steps.insertCable, takePhoto],
  { ...bluetoothLocking, cameraSheetImages: bikePictures },
);

/**
 * For a bike whose lock did not open at the start. The bike has not moved, so the rental may end anywhere.
 */
export const axaLockBleFailure = stepsInOrder([
  { ...confirmLocation(), acceptsAnyLocation: true, photoFollows: true },
  takePhoto,
]);

/**
 * For a bike whose lock may have opened without the app hearing of it. Has no cable step, since the cable
 * may never have been unplugged.
 */
export const axaLockMayHaveOpened = stepsInOrder(
  [
    // The lock comes before the location check: the bike may stand unlocked, and the rider may be leaving.
    // Two attempts are enough after those at the start of the rental.
    steps.closeRing(pictures.axaLocking, { attempts: 2 }),
    confirmLocation(),
    takePhoto,
  ],
  { ...bluetoothLocking, cameraSheetImages: bikePictures },
);

export const scooter = stepsInOrder([confirmLocation({ canRepeat: true }), takePhoto], {
  cameraSheetImages: eBikePictures,
});

export const kingMeter = stepsInOrder(
  [confirmLocation({ canRepeat: true }), steps.lockToRack, takePhoto],
  { cameraSheetImages: eBikePictures },
);

export const omniNoCable = stepsInOrder([confirmLocation(), steps.slideRing, takePhoto], {
  rideLock: 'omni',
  cameraSheetImages: bikePictures,
});

export const omniObl2 = stepsInOrder([steps.openOmniLock, steps.closeOmniLock], {
  ...bluetoothLocking,
  newConfigKayak: true,
});

export const onBikeShareLock = stepsInOrder([steps.dockBike, takePhoto], {
  ...bluetoothLocking,
  cameraSheetImages: bikePictures,
});

// Lockers and rooms

const removeItemsWithoutUndo: StepDefinition = {
  ...steps.removeItems,
  props: { ...steps.removeItems.props, canNotRepeat: true },
};

export const thandle = stepsInOrder(
  [
    { ...steps.openTHandle, props: { ...steps.openTHandle.props, mustShowIcon: false } },
    removeItemsWithoutUndo,
    steps.closeTHandle,
    { ...takePhoto, title: translateEndRental('steps.photo.titleLocker') },
  ],
  {
    ...bluetoothLocking,
    rideLock: 'velkaro',
    customUnlockFlow: true,
    cameraSheetImages: lockerPictures,
  },
);

export const bikeRoom = stepsInOrder([steps.removeItemsFromRoom], {
  cameraSheetImages: lockerPictures,
});

export const nokePadLock = stepsInOrder(
  [steps.openPadlock, steps.removeItems, steps.closePadlock, takePhoto],
  {
    ...bluetoothLocking,
    customUnlockFlow: true,
    urlCustomFlow: '/noke/startRental/[id]',
    cameraSheetImages: { endRental: pictures.padlock, damageReport: pictures.bike },
  },
);

export const swingEnd = stepsInOrder(
  [steps.openSwingLock, steps.removeItems, steps.closeSwingLock, takePhoto],
  {
    ...bluetoothLocking,
    customUnlockFlow: true,
    urlCustomFlow: '/swing/startRental/[id]',
    cameraSheetImages: lockerPictures,
  },
);

// Lawn games

const lawnGame = (...pieces: StepItemIcon[]) =>
  stepsInOrder([steps.returnPieces(...pieces), steps.closeDoor, takePhoto], {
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
