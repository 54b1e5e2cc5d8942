import { translateEndRental as text } from '@/localisation';

import type { EndRentalStepProps, StepIcon } from './endRental.types';
import { type Picture, pictures } from './pictures';
import {
  confirmation,
  confirmButton,
  instruction,
  items,
  notch,
  overBluetooth,
  type Step,
} from './stepParts';

// Every step of every list. A list may show one with a title or a picture of its own.

export function location(props?: EndRentalStepProps): Step {
  return {
    id: 'location',
    title: text('steps.location.title'),
    icon: 'pin',
    componentType: 'location',
    locationRequired: true,
    props: { mustShowIcon: true, ...props },
  };
}

/** Comes last in a return: the rental ends with it. */
export const photo: Step = {
  id: 'photo',
  title: text('steps.photo.title'),
  icon: 'picture',
  stage: 'takingPhoto',
  nextStepState: 'voucher',
  componentType: 'photo',
  props: { notchPosition: notch('right', 60), mustShowIcon: true },
};

/** Its list stays there until the photo is taken. */
export const lastPhoto: Step = { ...photo, nextStepState: undefined };

// Kayaks

export const checkHull: Step = {
  id: 'damageReport',
  title: text('steps.damageReport.title'),
  icon: 'none',
  componentType: 'custom',
  checksHull: true,
  props: {
    imageInfo: pictures.kayakHull,
    buttonConfig: {
      text: 'Check the hull for cracks, holes, and missing/damaged accessories:',
      items: items('lock'),
    },
  },
};

export const returnKayak: Step = {
  id: 'returned',
  title: text('steps.returned.title'),
  titleNow: text('steps.returned.placeAllItems'),
  titleDone: text('steps.returned.allReturnedV2'),
  icon: 'arrow',
  componentType: 'custom',
  props: {
    notchPosition: notch('right', 30),
    items: items('kayak', 'lifeVest', 'propeller'),
    buttonConfig: { text: 'All Items Returned', items: items('kayak', 'lifeVest', 'propeller') },
  },
};

export const closeKayakDoor: Step = {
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
    buttonConfig: { text: 'Door is Locked', items: items('lock') },
    ...confirmButton('endRental.steps.buttons.doorIsLocked'),
  },
};

// Lawn games

export const returnPieces = (...pieces: StepIcon[]): Step => ({
  id: 'returned',
  title: text('steps.returned.title'),
  titleDone: text('steps.returned.allReturned'),
  icon: 'arrow',
  componentType: 'checkbox',
  props: {
    notchPosition: notch('right', 30),
    checkboxes: items(...pieces),
    actionButton: { text: text('steps.buttons.openDoor') },
  },
});

export const closeDoor = confirmation({
  id: 'doorIsLock',
  title: text('steps.doorIsLock.doorOpen'),
  titleDone: text('steps.doorIsLock.title'),
  icon: 'lock',
  stage: 'locking',
});

// Bikes

export const closeRing = (picture: Picture, lock?: { attempts: number }) =>
  instruction('ringLock', picture, {
    id: 'ringLock',
    titleNow: text('steps.ringLock.connectingLock'),
    icon: 'lock',
    stage: 'locking',
    lock: { does: 'close ring', ...lock },
    props: { ...overBluetooth, autoCompleted: true, canNotRepeat: true, remindsToLock: true },
  });

const cable = { id: 'cableLock', icon: 'lock', stage: 'locking2' } as const;

/** The older lock cannot tell whether the cable is in. */
export const confirmCable = instruction('cableLock', pictures.axaLocking, {
  ...cable,
  lock: { does: 'let go' },
  props: {
    ...overBluetooth,
    detectCableLock: false,
    canNotRepeat: true,
    remindsToLock: true,
    ...confirmButton('endRental.steps.cableLock.accessibilityButtonCableLock'),
  },
});

export const insertCable = instruction('cableLock', pictures.axaCableLock, {
  ...cable,
  lock: { does: 'await cable' },
  props: { ...overBluetooth, detectCableLock: true, canNotRepeat: true, remindsToLock: true },
});

export const lockToRack = instruction('rackLock', pictures.rackLock, {
  id: 'rackLock',
  icon: 'lock',
  stage: 'locking',
});

export const slideRing = instruction('ringLockOmniNoCable', pictures.omniRingLock, {
  id: 'ringLockOmniNoCable',
  icon: 'lock',
  stage: 'locking',
  props: { canNotRepeat: true },
});

export const openOmniLock: Step = {
  id: 'unlockOmniPadlock',
  title: text('steps.unlockPadlock.title'),
  titleDone: text('steps.unlockPadlock.unlocked'),
  icon: 'lock',
  lock: { does: 'open', kind: 'omni' },
  componentType: 'info',
  props: {
    autoCompleted: true,
    stepName: 'Unlock (1/2)',
    buttonConfig: { text: 'Open Lock', items: items('lock') },
  },
};

export const closeOmniLock: Step = {
  id: 'lockOmniPadlock',
  title: text('steps.lockPadlock.title'),
  icon: 'lock',
  nextStepState: 'completed',
  lock: { does: 'await closing', kind: 'omni' },
  componentType: 'custom',
  photoFollows: true,
  props: {
    ...overBluetooth,
    mustShowIcon: true,
    stepName: 'Lock (2/2)',
    imageInfo: pictures.omniRingLock,
    buttonConfig: { text: 'Ring Lock is Locked', items: items('lock') },
    ...confirmButton('endRental.steps.buttons.ringLockIsLocked'),
  },
};

// Lockers, rooms and docks

const board = {
  id: 'swingLock',
  icon: 'ring',
  lock: { does: 'open', kind: 'velkaro' },
} as const;

export const openSwingLock = instruction('swingLock', pictures.swingLock, {
  ...board,
  props: overBluetooth,
});

export const openTHandle = instruction('tHandle', pictures.tHandle, {
  ...board,
  props: overBluetooth,
});

export const dockBike = instruction('dockBike', pictures.onBikeLock, {
  ...board,
  props: { doNotAutoUnlock: true, ...confirmButton('endRental.steps.dockBike.locked') },
});

export const openPadlock = instruction('padLock', pictures.padlock, {
  id: 'padlock',
  icon: 'ring',
  lock: { does: 'open', kind: 'noke' },
  props: overBluetooth,
});

export const removeItems = confirmation({
  id: 'returnedBikeRoom',
  title: text('steps.returnedBikeRoom.title'),
  titleDone: text('steps.returnedBikeRoom.allReturned'),
  icon: 'boxes',
  stage: 'returnedPadlock',
  nextStepState: 'voucher',
  preExpanded: true,
  props: confirmButton('endRental.steps.returnedBikeRoom.title'),
});

export const closeTHandle = confirmation({
  id: 'tHandleLock',
  title: text('steps.tHandleLock.title'),
  titleDone: text('steps.tHandleLock.locked'),
  icon: 'lock',
  stage: 'locking2',
  preExpanded: true,
  props: { ...confirmButton('endRental.steps.tHandleLock.title'), canNotRepeat: true },
});

export const closeSwingLock = confirmation({
  id: 'lockSwingLock',
  title: text('steps.lockSwingLock.title'),
  titleDone: text('steps.lockSwingLock.locked'),
  icon: 'none',
  stage: 'locking2',
  preExpanded: true,
  props: confirmButton('endRental.steps.tHandleLock.title'),
});

export const closePadlock = confirmation({
  id: 'lockPadlock',
  title: text('steps.lockPadlock.title'),
  titleDone: text('steps.lockPadlock.locked'),
  icon: 'lock',
  stage: 'locking2',
  lock: { does: 'await closing', kind: 'noke' },
  notExpanded: true,
});

/** Right after the rental has started. */
export const relockPadlock: Step = {
  ...closePadlock,
  title: text('steps.relockPadlock.title'),
  stage: 'returnedPadlock',
};
