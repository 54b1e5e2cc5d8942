import type { TextKey } from '@/localisation';

import type { MacAddressLock } from './lock.types';
import type { Picture } from './pictures';

/** A list of steps that riders do one after another, such as a return. */
export type EndRentalConfig = {
  initialState: '';
  steps: EndRentalStepConfig[];
  isLawnGame?: boolean;
  /** Shows the newer checklist, with one large button for the current step. */
  newConfigKayak?: boolean;
  /** The hardware is locked over Bluetooth. */
  requireLocking?: boolean;
  lockingProcess?: 'bluetooth';
  /** The lock that the phone opens during the ride. Default: the `bleHandler` of the start. */
  rideLock?: 'axa' | RideLock;
  /** Unused: `urlCustomFlow` decides. */
  customUnlockFlow?: boolean;
  /** During the rental the hardware is opened on this screen, not on the ride's. */
  urlCustomFlow?: '/noke/startRental/[id]' | '/swing/startRental/[id]';
  cameraSheetImages?: CameraSheetImages;
};

/** Locks that riders open on the running rental's screen. Noke padlocks have their own screen. */
export type RideLock = Exclude<MacAddressLock, 'noke'>;

/** Locks that answer when the phone asks whether they are closed. */
export type CheckableLock = 'omni' | 'noke';

/** The picture on the camera's instruction sheet, for a returned and for a damaged unit. */
export type CameraSheetImages = { endRental: Picture; damageReport: Picture };

export type StepId =
  | 'damageReport'
  | 'returned'
  | 'doorIsLock'
  | 'location'
  | 'ringLock'
  | 'cableLock'
  | 'rackLock'
  | 'ringLockOmniNoCable'
  | 'unlockOmniPadlock'
  | 'lockOmniPadlock'
  | 'padlock'
  | 'unlockPadlock'
  | 'lockPadlock'
  | 'swingLock'
  | 'lockSwingLock'
  | 'tHandleLock'
  | 'returnedBikeRoom'
  | 'photo'
  | 'voucher';

/** What the rider is doing in a step. */
export type Stage =
  | 'returnedPadlock'
  | 'locking'
  | 'locking2'
  | 'takingPhoto'
  | 'voucher'
  | 'completed';

/** The current step of a list, or "completed" after the last one. */
export type StepProgress = StepId | 'completed';

/** Everything the app knows about a step. Code checks these fields, never the step's id. */
export type EndRentalStepConfig = {
  id: StepId;
  title: string;
  /** Replaces the title while the step is the current one. */
  titleNow?: string;
  /** Replaces the title once the step is done. */
  titleDone?: string;
  /** In the progress bar under the list. */
  icon: ProgressIcon | 'none';
  /** Chooses the text in the progress bar during the step. */
  stage?: Stage;
  /** What the phone does with the lock while the step is the current one. */
  lock?: StepLockAction;
  componentType: 'custom' | 'checkbox' | 'toggle' | 'photo' | 'location' | 'info' | 'voucher';
  /** The next step's stage, which `stepsInOrder` fills in for all but the last step. */
  nextStepState?: Stage | StepId;
  /** False: the step stays the current one after it is done. */
  triggerNextStep?: boolean;
  dependsOn?: StepId[];
  /** Done from the start. The rider cannot undo it. */
  preCompleted?: boolean;
  /** Done from the start, but the rider can undo it. */
  alreadyDone?: boolean;
  /** The card opens by itself as soon as the step can be done. */
  preExpanded?: boolean;
  /** The card stays closed when the list is first shown. */
  notExpanded?: boolean;
  /** The rider cannot continue from a place that is not a return location. */
  locationRequired?: boolean;
  /** Every place counts as a return location: the unit was never moved. */
  acceptsAnyLocation?: boolean;
  /** The rider answers whether the hull is sound instead of ticking the step off. */
  checksHull?: boolean;
  /** The camera opens after this step. A last step is done only once the photo is taken. */
  photoFollows?: boolean;
  props?: EndRentalStepProps;
};

export type ProgressIcon = 'arrow' | 'boxes' | 'pin' | 'lock' | 'picture' | 'ring';

export type StepLockAction =
  | { does: 'open'; kind: MacAddressLock }
  | { does: 'await closing'; kind: CheckableLock }
  /** Another step, or the rider, opens the lock. */
  | { does: 'await opening' }
  /** The phone releases the ring lock, and the rider pushes its lever down. */
  | { does: 'close ring'; attempts?: number }
  | { does: 'await cable' }
  /** The phone disconnects when the rider confirms the step: only they can see that the lock is closed. */
  | { does: 'disconnect' };

export type EndRentalStepProps = {
  /** The header above the page's large button while the step is the current one. */
  stepName?: string;
  notchPosition?: NotchPosition;
  /** The card keeps its icon while it is open and not done. */
  mustShowIcon?: boolean;
  items?: StepItem[];
  /** The page's bottom button while the step is the current one. */
  buttonConfig?: { text: string; items: StepItem[] };
  /** The text beside a button that opens the hardware again. */
  actionButton?: { text: string };
  /** The step is done when all are ticked. */
  checkboxes?: StepItem[];
  infoText?: string;
  imageInfo?: Picture;
  requireLocking?: boolean;
  lockingProcess?: 'bluetooth';
  /** The lock reports when the step is done, not the rider. */
  autoCompleted?: boolean;
  /** The lock reports when its cable is plugged in. */
  detectCableLock?: boolean;
  /** Riders who leave before they have closed the lock get a reminder. */
  remindsToLock?: boolean;
  /** The rider can have a confirmed location checked again. */
  canRepeat?: boolean;
  /** The rider cannot undo the step once it is done. */
  canNotRepeat?: boolean;
  doNotAutoUnlock?: boolean;
  /** A wide button that confirms the step. */
  accessibilityButton?: { enabled: boolean; text: string; translationKey?: TextKey };
};

export type StepItem = { id: StepItemIcon; icon: StepItemIcon };

export type StepItemIcon =
  | 'kayak'
  | 'lifeVest'
  | 'propeller'
  | 'lock'
  | 'camera'
  | 'docs'
  | 'tennisRacket'
  | 'tennisBall'
  | 'bocceBalls'
  | 'bocceMiniBall'
  | 'discGolf'
  | 'discBag'
  | 'volleyball'
  | 'pickleballRackets'
  | 'pickleballs'
  | 'puttingBat'
  | 'puttingBall';

/** Where on a card's border the notch sits, in points from the given corner. */
export type NotchPosition = {
  vertical: 'top' | 'bottom';
  horizontal: 'left' | 'right';
  offset: number;
};
