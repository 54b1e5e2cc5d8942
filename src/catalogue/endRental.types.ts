import type { TextKey } from '@/localisation';

import type { AddressedLock } from './lock.types';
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
  /** What opens the hardware again during the rental, if not what opened it at the start. */
  rideLock?: 'axa' | RideLock;
  /** During the rental the hardware is opened on a screen of its own. */
  customUnlockFlow?: boolean;
  urlCustomFlow?: '/noke/startRental/[id]' | '/swing/startRental/[id]';
  cameraSheetImages?: CameraSheetImages;
};

/** Opened by the screen of the running rental; a padlock has a screen for itself. */
export type RideLock = Exclude<AddressedLock, 'noke'>;

/** Can be asked whether the rider has closed it. */
export type ClosedLock = 'omni' | 'noke';

/** What the camera's instruction sheet shows when the returned or the damaged hardware is photographed. */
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

export type Stage =
  | 'returnedPadlock'
  | 'locking'
  | 'locking2'
  | 'takingPhoto'
  | 'voucher'
  | 'completed';

/** How far a rider is in a list: the step that is on. */
export type StepProgress = StepId | 'completed';

/**
 * Everything the app knows about a step stands here, so that nothing asks for its id. Only the bar
 * under the list goes by place: there a lock that is done is drawn open if it comes second or third.
 */
export type EndRentalStepConfig = {
  id: StepId;
  title: string;
  /** In place of the title while the step is on, and once it is done. */
  titleNow?: string;
  titleDone?: string;
  /** In the bar under the list. */
  icon: ProgressIcon | 'none';
  /** What the rider is busy with while the step is on. The bar says some of it in words. */
  stage?: Stage;
  /** What the phone does with the lock while the step is on. */
  lock?: StepLock;
  componentType: 'custom' | 'checkbox' | 'toggle' | 'photo' | 'location' | 'info' | 'voucher';
  /** The stage that begins once the step is done. Worked out from the list. */
  nextStepState?: Stage | StepId;
  /** False where the list does not move on. */
  triggerNextStep?: boolean;
  /** The steps that must be done before this one. */
  dependsOn?: StepId[];
  preCompleted?: boolean;
  /** Done before the list is opened, as if the rider had just done it: it can be undone. */
  alreadyDone?: boolean;
  /** The card opens by itself as soon as the step can be done. */
  preExpanded?: boolean;
  /** The card stays closed when the list is first shown. */
  notExpanded?: boolean;
  /** The return goes on only from an approved place. */
  locationRequired?: boolean;
  /** Unless the unit was never moved: it may stay wherever it stands. */
  mayStay?: boolean;
  /** In place of a tick the rider tells whether the hull is sound. */
  checksHull?: boolean;
  /** The camera opens as soon as the step is done. The last step of a list is done with the photo. */
  photoFollows?: boolean;
  props?: EndRentalStepProps;
};

export type ProgressIcon = 'arrow' | 'boxes' | 'pin' | 'lock' | 'picture' | 'ring';

export type StepLock =
  | { does: 'open'; kind: AddressedLock }
  | { does: 'await closing'; kind: ClosedLock }
  /** Another step, or the rider, opens it. */
  | { does: 'await opening' }
  /** A ring lock: the phone frees it, the rider pushes the lever. */
  | { does: 'close ring'; attempts?: number }
  | { does: 'await cable' }
  /** Only the rider can see that it is closed. */
  | { does: 'let go' };

export type EndRentalStepProps = {
  /** The page's header while the step is current. */
  stepName?: string;
  notchPosition?: NotchPosition;
  /** The card keeps its icon while it is open and not done. */
  mustShowIcon?: boolean;
  items?: StepItem[];
  /** The page's bottom button while the step is current. */
  buttonConfig?: { text: string; items: StepItem[] };
  /** Stands beside a button that opens the hardware again. */
  actionButton?: { text: string };
  /** The step is done when all are ticked. */
  checkboxes?: StepItem[];
  infoText?: string;
  imageInfo?: Picture;
  requireLocking?: boolean;
  lockingProcess?: 'bluetooth';
  /** The lock itself tells that the step is done, not the rider. */
  autoCompleted?: boolean;
  /** The same for a cable that is plugged into the lock. */
  detectCableLock?: boolean;
  /** Riders who leave without closing the lock are called back. */
  remindsToLock?: boolean;
  /** A location that was confirmed can be checked again. */
  canRepeat?: boolean;
  /** The step cannot be undone. */
  canNotRepeat?: boolean;
  doNotAutoUnlock?: boolean;
  /** A wide button under the step that confirms it. */
  accessibilityButton?: { enabled: boolean; text: string; translationKey?: TextKey };
};

export type StepItem = { id: StepIcon; icon: StepIcon };

export type StepIcon =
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
