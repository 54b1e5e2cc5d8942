import type { TextKey } from '@/localisation';

import type { Picture } from './pictures';

/** A list of steps that riders do one after another, such as a return. */
export type EndRentalConfig = {
  /** How far the rider is before any step is done. */
  initialState: StepProgress | '';
  steps: EndRentalStepConfig[];
  /** Shows the newer checklist, with one large button for the current step. */
  newConfigKayak?: boolean;
  /** The hardware is locked over Bluetooth. */
  requireLocking?: boolean;
  lockingProcess?: 'bluetooth';
  /** During the rental the hardware is opened on a screen of its own. */
  customUnlockFlow?: boolean;
  urlCustomFlow?: '/noke/startRental/[id]' | '/swing/startRental/[id]';
  cameraSheetImages?: CameraSheetImages;
};

/** What the camera's instruction sheet shows when the returned or the damaged hardware is photographed. */
export type CameraSheetImages = { endRental: Picture; damageReport: Picture };

export type StepProgress =
  | 'returned'
  | 'locking'
  | 'locking2'
  | 'returnedPadlock'
  | 'lockOmniPadlock'
  | 'takingPhoto'
  | 'voucher'
  | 'completed';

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

export type EndRentalStepConfig = {
  id: StepId;
  title: string;
  componentType: 'custom' | 'checkbox' | 'toggle' | 'photo' | 'location' | 'info' | 'voucher';
  /** How far the rider is once the step is done, if it also triggers. */
  nextStepState?: StepProgress;
  triggerNextStep?: boolean;
  /** The steps that must be done before this one. */
  dependsOn?: StepId[];
  preCompleted?: boolean;
  /** The card opens by itself as soon as the step can be done. */
  preExpanded?: boolean;
  /** The card stays closed when the list is first shown. */
  notExpanded?: boolean;
  /** The return goes on only from an approved place. */
  locationRequired?: boolean;
  props?: EndRentalStepProps;
};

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
  /** Whether the lock itself tells that the cable is in, or the rider does. */
  detectCableLock?: boolean;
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
