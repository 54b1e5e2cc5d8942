import { translateEndRental as text } from '@/localisation';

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

export function location(props?: EndRentalStepProps): StepDefinition {
  return {
    id: 'location',
    title: text('steps.location.title'),
    icon: 'pin',
    componentType: 'location',
    locationRequired: true,
    props: { mustShowIcon: true, ...props },
  };
}

/** The last step of a return: the rental ends once the photo is taken. */
export const photo: StepDefinition = {
  id: 'photo',
  title: text('steps.photo.title'),
  icon: 'picture',
  stage: 'takingPhoto',
  nextStepState: 'voucher',
  componentType: 'photo',
  props: { notchPosition: topNotch('right', 60), mustShowIcon: true },
};

/** Stays the current step after the photo is taken. */
export const photoWithoutNextStep: StepDefinition = { ...photo, nextStepState: undefined };

// Kayaks

export const checkHull: StepDefinition = {
  id: 'damageReport',
  title: text('steps.damageReport.title'),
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
  title: text('steps.returned.title'),
  titleNow: text('steps.returned.placeAllItems'),
  titleDone: text('steps.returned.allReturnedV2'),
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
  title: text('steps.doorIsLock.title'),
  titleNow: text('steps.doorIsLock.doorOpen'),
  titleDone: text('steps.doorIsLock.lockDoor'),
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
  title: text('steps.returned.title'),
  titleDone: text('steps.returned.allReturned'),
  icon: 'arrow',
  componentType: 'checkbox',
  props: {
    notchPosition: topNotch('right', 30),
    checkboxes: stepItems(...pieces),
    actionButton: { text: text('steps.buttons.openDoor') },
  },
});

export const closeDoor = confirmationStep({
  id: 'doorIsLock',
  title: text('steps.doorIsLock.doorOpen'),
  titleDone: text('steps.doorIsLock.title'),
  icon: 'lock',
  stage: 'locking',
});

// Bikes

export const closeRing = (picture: Picture, lock?: { attempts: number }) =>
  instructionStep('ringLock', picture, {
    id: 'ringLock',
    titleNow: text('steps.ringLock.connectingLock'),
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
  title: text('steps.unlockPadlock.title'),
  titleDone: text('steps.unlockPadlock.unlocked'),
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
  title: text('steps.lockPadlock.title'),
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

// Lockers, rooms and docks

const boardLockStep = {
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

export const removeItems = confirmationStep({
  id: 'returnedBikeRoom',
  title: text('steps.returnedBikeRoom.title'),
  titleDone: text('steps.returnedBikeRoom.allReturned'),
  icon: 'boxes',
  stage: 'returnedPadlock',
  nextStepState: 'voucher',
  preExpanded: true,
  props: confirmButtonProps('endRental.steps.returnedBikeRoom.title'),
});

export const closeTHandle = confirmationStep({
  id: 'tHandleLock',
  title: text('steps.tHandleLock.title'),
  titleDone: text('steps.tHandleLock.locked'),
  icon: 'lock',
  stage: 'locking2',
  preExpanded: true,
  props: { ...confirmButtonProps('endRental.steps.tHandleLock.title'), canNotRepeat: true },
});

export const closeSwingLock = confirmationStep({
  id: 'lockSwingLock',
  title: text('steps.lockSwingLock.title'),
  titleDone: text('steps.lockSwingLock.locked'),
  icon: 'none',
  stage: 'locking2',
  preExpanded: true,
  props: confirmButtonProps('endRental.steps.tHandleLock.title'),
});

export const closePadlock = confirmationStep({
  id: 'lockPadlock',
  title: text('steps.lockPadlock.title'),
  titleDone: text('steps.lockPadlock.locked'),
  icon: 'lock',
  stage: 'locking2',
  lock: { does: 'await closing', kind: 'noke' },
  notExpanded: true,
});

/** Closes the padlock again right after the start of a rental. */
export const relockPadlock: StepDefinition = {
  ...closePadlock,
  title: text('steps.relockPadlock.title'),
  stage: 'returnedPadlock',
};
