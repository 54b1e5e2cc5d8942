import type { NotchPosition, RideLock } from './endRental.types';
import type { Picture } from './pictures';

export type StartRentalConfig = {
  /** `api`: the server unlocks the hardware. `bluetooth`: the phone does. */
  unlockingProcess: { steps: UnlockStep[] } & (
    | { type: 'api'; bleHandler?: undefined }
    | { type: 'bluetooth'; bleHandler: 'axa' | RideLock }
  );
  steps: StartRentalStepConfig[];
  /** Shows the unlocking page, one of `images`, while the hardware unlocks. */
  customUnlockingPage?: boolean;
  /** Shows the unlocking page during the whole start. */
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
  /** The rental ends at closing time at the latest. */
  useOperatingHours: boolean;
};
