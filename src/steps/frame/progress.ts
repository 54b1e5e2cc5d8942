import type { EndRentalConfig, StepId, StepProgress } from '@/catalogue/endRental.types';

export type ProgressState = StepProgress | 'preparing' | '';
export type ProgressIcon = 'arrow' | 'boxes' | 'pin' | 'lock' | 'picture' | 'ring';

const iconOfStep: Partial<Record<StepId, ProgressIcon>> = {
  returned: 'arrow',
  returnedBikeRoom: 'boxes',
  location: 'pin',
  doorIsLock: 'lock',
  ringLock: 'lock',
  rackLock: 'lock',
  ringLockOmniNoCable: 'lock',
  cableLock: 'lock',
  lockPadlock: 'lock',
  lockOmniPadlock: 'lock',
  unlockOmniPadlock: 'lock',
  unlockPadlock: 'lock',
  photo: 'picture',
  padlock: 'ring',
  swingLock: 'ring',
};

/** One icon for each step that has one; a usual return where none has. */
export function progressIcons(config?: EndRentalConfig): ProgressIcon[] {
  const icons = config?.steps.flatMap(({ id }) => iconOfStep[id] ?? []) ?? [];
  return icons.length ? icons : ['arrow', 'lock', 'picture'];
}

const ALL_DONE = 10;

/** How many icons are done. The next one is being worked on. */
export function progressIndex(state: ProgressState, iconCount: number) {
  switch (state) {
    case 'locking':
    case 'returnedPadlock':
      return 1;
    case 'locking2':
      return 2;
    case 'takingPhoto':
      return iconCount - 1;
    case 'returned':
    case 'voucher':
      return ALL_DONE;
    case '':
    case 'preparing':
    case 'lockOmniPadlock':
    case 'completed':
      return 0;
  }
}

const doings: Partial<Record<ProgressState, string>> = {
  preparing: 'Preparing your',
  locking: 'Locking your',
  locking2: 'Securing your',
  takingPhoto: 'Taking photo of',
};

export function progressSentence(state: ProgressState, hardwareType: string) {
  const doing = doings[state];
  return doing ? `${doing} ${hardwareType}...` : '';
}
