import { translateEndRental as text } from '@/localisation';

import type { StepItemIcon } from './endRental.types';
import { pictures } from './pictures';
import { bluetoothLocking, type StepDefinition, stepItems, stepsInOrder } from './stepParts';
import * as steps from './steps';

const { location, photo } = steps;

/** Sets the header above the large button of a `newConfigKayak` list. */
const withStepName = (step: StepDefinition, stepName: string): StepDefinition => ({
  ...step,
  props: { ...step.props, stepName },
});

const bikePictures = { endRental: pictures.bikeReturn, damageReport: pictures.bike };
const eBikePictures = { endRental: pictures.eBikeReturn, damageReport: pictures.eBikeReturn };
const lockerPictures = { endRental: pictures.tHandle, damageReport: pictures.tHandle };

// Kayaks

const rentalPhoto: StepDefinition = {
  ...steps.photoWithoutNextStep,
  props: { ...photo.props, buttonConfig: { text: 'Rental Photo', items: stepItems('camera') } },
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
  [location(), steps.closeRing(pictures.axaRingLock), steps.confirmCable, photo],
  { ...bluetoothLocking, cameraSheetImages: bikePictures },
);

export const axaLockV2 = stepsInOrder(
  [location(), steps.closeRing(pictures.axaLocking), steps.insertCable, photo],
  { ...bluetoothLocking, cameraSheetImages: bikePictures },
);

/** For a bike whose lock stayed closed at the start. It was never moved, so it may stand anywhere. */
export const axaLockBleFailure = stepsInOrder([
  { ...location(), acceptsAnyLocation: true, photoFollows: true },
  photo,
]);

/**
 * For a bike whose lock may have opened after the app reported that it had not. Has no cable step, since
 * the cable may never have been unplugged.
 */
export const axaLockMayHaveOpened = stepsInOrder(
  [
    // Lock first: the rider may have left the bike. Two attempts are enough after those at the start.
    steps.closeRing(pictures.axaLocking, { attempts: 2 }),
    location(),
    photo,
  ],
  { ...bluetoothLocking, cameraSheetImages: bikePictures },
);

export const scooter = stepsInOrder([location({ canRepeat: true }), photo], {
  cameraSheetImages: eBikePictures,
});

export const kingMeter = stepsInOrder([location({ canRepeat: true }), steps.lockToRack, photo], {
  cameraSheetImages: eBikePictures,
});

export const omniNoCable = stepsInOrder([location(), steps.slideRing, photo], {
  rideLock: 'omni',
  cameraSheetImages: bikePictures,
});

export const omniObl2 = stepsInOrder([steps.openOmniLock, steps.closeOmniLock], {
  ...bluetoothLocking,
  newConfigKayak: true,
});

export const onBikeShareLock = stepsInOrder([steps.dockBike, photo], {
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
    { ...photo, title: text('steps.photo.titleLocker') },
  ],
  {
    ...bluetoothLocking,
    rideLock: 'velkaro',
    customUnlockFlow: true,
    cameraSheetImages: lockerPictures,
  },
);

export const bikeRoom = stepsInOrder(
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

export const nokePadLock = stepsInOrder(
  [steps.openPadlock, steps.removeItems, steps.closePadlock, photo],
  {
    ...bluetoothLocking,
    customUnlockFlow: true,
    urlCustomFlow: '/noke/startRental/[id]',
    cameraSheetImages: { endRental: pictures.padlock, damageReport: pictures.bike },
  },
);

export const swingEnd = stepsInOrder(
  [steps.openSwingLock, steps.removeItems, steps.closeSwingLock, photo],
  {
    ...bluetoothLocking,
    customUnlockFlow: true,
    urlCustomFlow: '/swing/startRental/[id]',
    cameraSheetImages: lockerPictures,
  },
);

// Lawn games

const lawnGame = (...pieces: StepItemIcon[]) =>
  stepsInOrder([steps.returnPieces(...pieces), steps.closeDoor, photo], {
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
