import type { NotchPosition, RideLock } from './endRental.types';
import type { Picture } from './pictures';

export type StartRentalConfig = {
  /** `bluetooth`: the phone unlocks the hardware. `api`: the server does, except for Noke padlocks. */
  unlockingProcess: { steps: UnlockStep[] } & (
    | { type: 'api'; bleHandler?: undefined }
    | { type: 'bluetooth'; bleHandler: 'axa' | RideLock }
  );
  steps: StartRentalStepConfig[];
  /** Keeps the unlocking page for a moment after the server has unlocked the hardware. */
  customUnlockingPage?: boolean;
  /** Shows the unlocking page during the whole start, not only while the hardware unlocks. */
  customUnlockingPageMode?: 'always';
  images: { rental: RentalImage[] };
  /** The ride begins without the check in which the rider photographs the unit. */
  skipsStartCheck?: boolean;
  /** A locker for the rider's own things. If it never opened, there is nothing to return. */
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
  /** For `prepare` and `complete`: how long the step lasts, in milliseconds. */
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
  /** The image of the unlocking page. The images without this flag take turns while the rental starts. */
  customUnlockingPage?: boolean;
  text?: string;
  subtext?: string;
};

export type EndByRule = {
  enabled: boolean;
  defaultDurationHours: number;
  /** Closing time may replace the default duration: see `defaultReturnTime`. */
  useOperatingHours: boolean;
};
