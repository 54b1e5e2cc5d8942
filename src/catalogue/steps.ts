import { translateEndRental } from '@/localisation';

import type { EndRentalStepProps, StepItemIcon } from './endRental.types';
import { type Picture, pictures } from './pictures';
import {
  bluetoothLocking,
  confirmationStep,
  confirmButtonProps,
  instructionStep,
  type StepDefinition,
  stepItems,
  topNotch,
} from './stepParts';

// All steps, for the lists in `returns.ts` and `unlocking.ts`. Some lists change a title or a prop.

export function confirmLocation(props?: EndRentalStepProps): StepDefinition {
  return {
    id: 'location',
    title: translateEndRental('steps.location.title'),
    icon: 'pin',
    componentType: 'location',
    locationRequired: true,
    props: { mustShowIcon: true, ...props },
  };
}

/** When a unit is returned, the rental ends once this photo is taken. */
export const takePhoto: StepDefinition = {
  id: 'photo',
  title: translateEndRental('steps.photo.title'),
  icon: 'picture',
  stage: 'takingPhoto',
  nextStepState: 'voucher',
  componentType: 'photo',
  props: { notchPosition: topNotch('right', 60), mustShowIcon: true },
};

/** Stays the current step after the photo is taken. */
export const takePhotoAndStay: StepDefinition = {
  ...takePhoto,
  nextStepState: undefined,
  triggerNextStep: false,
};

// Kayaks

export const checkHull: StepDefinition = {
  id: 'damageReport',
  title: translateEndRental('steps.damageReport.title'),
  icon: 'none',
  componentType: 'custom',
  checksHull: true,
  props: {
    imageInfo: pictures.kayakHull,
    buttonConfig: {
      text: 'Check the hull for cracks, holes, and missing/damaged accessories:',
      items: stepItems('lock'),
    },
  },
};

export const returnKayak: StepDefinition = {
  id: 'returned',
  title: translateEndRental('steps.returned.title'),
  titleNow: translateEndRental('steps.returned.placeAllItems'),
  titleDone: translateEndRental('steps.returned.allReturnedV2'),
  icon: 'arrow',
  componentType: 'custom',
  props: {
    notchPosition: topNotch('right', 30),
    items: stepItems('kayak', 'lifeVest', 'propeller'),
    buttonConfig: {
      text: 'All Items Returned',
      items: stepItems('kayak', 'lifeVest', 'propeller'),
    },
  },
};

export const closeKayakDoor: StepDefinition = {
  id: 'doorIsLock',
  title: translateEndRental('steps.doorIsLock.title'),
  titleNow: translateEndRental('steps.doorIsLock.doorOpen'),
  titleDone: translateEndRental('steps.doorIsLock.lockDoor'),
  icon: 'lock',
  stage: 'locking',
  componentType: 'custom',
  photoFollows: true,
  props: {
    imageInfo: pictures.kayakLocking,
    buttonConfig: { text: 'Door is Locked', items: stepItems('lock') },
    ...confirmButtonProps('endRental.steps.buttons.doorIsLocked'),
  },
};

// Lawn games

export const returnPieces = (...pieces: StepItemIcon[]): StepDefinition => ({
  id: 'returned',
  title: translateEndRental('steps.returned.title'),
  titleDone: translateEndRental('steps.returned.allReturned'),
  icon: 'arrow',
  componentType: 'checkbox',
  props: {
    notchPosition: topNotch('right', 30),
    checkboxes: stepItems(...pieces),
    actionButton: { text: translateEndRental('steps.buttons.openDoor') },
  },
});

export const closeDoor = confirmationStep({
  id: 'doorIsLock',
  title: translateEndRental('steps.doorIsLock.doorOpen'),
  titleDone: translateEndRental('steps.doorIsLock.title'),
  icon: 'lock',
  stage: 'locking',
});

// Bikes

export const closeRing = (picture: Picture, lock?: { attempts: number }) =>
  instructionStep('ringLock', picture, {
    id: 'ringLock',
    titleNow: translateEndRental('steps.ringLock.connectingLock'),
    icon: 'lock',
    stage: 'locking',
    lock: { does: 'close ring', ...lock },
    props: { ...bluetoothLocking, autoCompleted: true, canNotRepeat: true, remindsToLock: true },
  });

const cableStep = { id: 'cableLock', icon: 'lock', stage: 'locking2' } as const;

/** The first Axa lock cannot report whether the cable is plugged in, so the rider confirms it. */
export const confirmCable = instructionStep('cableLock', pictures.axaLocking, {
  ...cableStep,
  lock: { does: 'disconnect' },
  props: {
    ...bluetoothLocking,
    detectCableLock: false,
    canNotRepeat: true,
    remindsToLock: true,
    ...confirmButtonProps('endRental.steps.cableLock.accessibilityButtonCableLock'),
  },
});

export const insertCable = instructionStep('cableLock', pictures.axaCableLock, {
  ...cableStep,
  lock: { does: 'await cable' },
  props: { ...bluetoothLocking, detectCableLock: true, canNotRepeat: true, remindsToLock: true },
});

export const lockToRack = instructionStep('rackLock', pictures.rackLock, {
  id: 'rackLock',
  icon: 'lock',
  stage: 'locking',
});

export const slideRing = instructionStep('ringLockOmniNoCable', pictures.omniRingLock, {
  id: 'ringLockOmniNoCable',
  icon: 'lock',
  stage: 'locking',
  props: { canNotRepeat: true },
});

export const openOmniLock: StepDefinition = {
  id: 'unlockOmniPadlock',
  title: translateEndRental('steps.unlockPadlock.title'),
  titleDone: translateEndRental('steps.unlockPadlock.unlocked'),
  icon: 'lock',
  lock: { does: 'open', kind: 'omni' },
  componentType: 'info',
  props: {
    autoCompleted: true,
    stepName: 'Unlock (1/2)',
    buttonConfig: { text: 'Open Lock', items: stepItems('lock') },
  },
};

export const closeOmniLock: StepDefinition = {
  id: 'lockOmniPadlock',
  title: translateEndRental('steps.lockPadlock.title'),
  icon: 'lock',
  nextStepState: 'completed',
  lock: { does: 'await closing', kind: 'omni' },
  componentType: 'custom',
  photoFollows: true,
  props: {
    ...bluetoothLocking,
    mustShowIcon: true,
    stepName: 'Lock (2/2)',
    imageInfo: pictures.omniRingLock,
    buttonConfig: { text: 'Ring Lock is Locked', items: stepItems('lock') },
    ...confirmButtonProps('endRental.steps.buttons.ringLockIsLocked'),
  },
};

// Steps for the locks of lockers, bike rooms and docks

const boardLockStep = {
  // All steps that open the lock of a controller board share this id.
  id: 'swingLock',
  icon: 'ring',
  lock: { does: 'open', kind: 'velkaro' },
} as const;

export const openSwingLock = instructionStep('swingLock', pictures.swingLock, {
  ...boardLockStep,
  props: bluetoothLocking,
});

export const openTHandle = instructionStep('tHandle', pictures.tHandle, {
  ...boardLockStep,
  props: bluetoothLocking,
});

export const dockBike = instructionStep('dockBike', pictures.onBikeLock, {
  ...boardLockStep,
  props: { doNotAutoUnlock: true, ...confirmButtonProps('endRental.steps.dockBike.locked') },
});

export const openPadlock = instructionStep('padLock', pictures.padlock, {
  id: 'padlock',
  icon: 'ring',
  lock: { does: 'open', kind: 'noke' },
  props: bluetoothLocking,
});

const itemRemovalStep = {
  id: 'returnedBikeRoom',
  title: translateEndRental('steps.returnedBikeRoom.title'),
  titleDone: translateEndRental('steps.returnedBikeRoom.allReturned'),
  icon: 'boxes',
  stage: 'returnedPadlock',
  nextStepState: 'voucher',
} as const;

export const removeItems = confirmationStep({
  ...itemRemovalStep,
  preExpanded: true,
  props: confirmButtonProps('endRental.steps.returnedBikeRoom.title'),
});

export const removeItemsFromRoom = confirmationStep({ ...itemRemovalStep, notExpanded: true });

export const closeTHandle = confirmationStep({
  id: 'tHandleLock',
  title: translateEndRental('steps.tHandleLock.title'),
  titleDone: translateEndRental('steps.tHandleLock.locked'),
  icon: 'lock',
  stage: 'locking2',
  preExpanded: true,
  props: { ...confirmButtonProps('endRental.steps.tHandleLock.title'), canNotRepeat: true },
});

export const closeSwingLock = confirmationStep({
  id: 'lockSwingLock',
  title: translateEndRental('steps.lockSwingLock.title'),
  titleDone: translateEndRental('steps.lockSwingLock.locked'),
  icon: 'none',
  stage: 'locking2',
  preExpanded: true,
  props: confirmButtonProps('endRental.steps.tHandleLock.title'),
});

const padlockClosingStep = {
  id: 'lockPadlock',
  titleDone: translateEndRental('steps.lockPadlock.locked'),
  icon: 'lock',
  lock: { does: 'await closing', kind: 'noke' },
} as const;

export const closePadlock = confirmationStep({
  ...padlockClosingStep,
  title: translateEndRental('steps.lockPadlock.title'),
  stage: 'locking2',
  notExpanded: true,
});

// After the start of a rental, riders close the lock again before they leave.
const relockingStep = {
  ...padlockClosingStep,
  title: translateEndRental('steps.relockPadlock.title'),
  stage: 'returnedPadlock',
} as const;

export const relockPadlock = confirmationStep({ ...relockingStep, notExpanded: true });

export const relockSwingLock = confirmationStep({
  ...relockingStep,
  preExpanded: true,
  props: confirmButtonProps('endRental.steps.relockPadlock.title'),
});
