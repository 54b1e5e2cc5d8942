import type { NotchPosition, RideLock } from './endRental.types';
import type { Picture } from './pictures';

export type StartRentalConfig = {
  /** The server unlocks the hardware, or the phone does. */
  unlockingProcess: { steps: UnlockStep[] } & (
    | { type: 'api'; bleHandler?: undefined }
    | { type: 'bluetooth'; bleHandler: 'axa' | RideLock }
  );
  steps: StartRentalStepConfig[];
  /** Shows the unlocking page among `images` while the hardware unlocks, or "always". */
  customUnlockingPage?: boolean;
  customUnlockingPageMode?: 'always';
  images: { rental: RentalImage[] };
  /** The ride begins without photos of the unit. */
  nothingToCheck?: boolean;
  /** It is for the rider's own things: one that never opened holds nothing to return. */
  isLocker?: boolean;
  /** When the rental must end, unless the rider chooses another time. */
  endBy?: EndByRule;
};

export type UnlockStep = {
  id: UnlockState;
  state: UnlockState;
  action:
    | 'prepare'
    | 'startRental'
    | 'unlockHardware'
    | 'connectBluetooth'
    | 'unlockHardwareNoke'
    | 'unlockHardwareSwing'
    | 'complete';
  /** Milliseconds. */
  timeout: number;
};

export type UnlockState = 'creating' | 'preparing' | 'unlocking' | 'ready';

export type PanelStepId = 'membership' | 'voucher' | 'payment';

export type StartRentalStepConfig = {
  id: PanelStepId;
  title: string;
  componentType: PanelStepId;
  dependsOn?: (PanelStepId | 'instructions')[];
  props: { notchPosition: NotchPosition };
};

export type RentalImage = {
  dataImage: Picture;
  /** The unlocking page; all others take turns behind the start of the rental. */
  customUnlockingPage?: boolean;
  text?: string;
  subtext?: string;
};

export type EndByRule = {
  enabled: boolean;
  defaultDurationHours: number;
  /** The rental ends at closing time at the latest. */
  useOperatingHours: boolean;
};
