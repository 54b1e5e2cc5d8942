import { translate } from '@/localisation';

import type { NotchPosition } from './endRental.types';
import { type Picture, pictures } from './pictures';
import type { StartRentalConfig, StartRentalStepConfig, UnlockStep } from './startRental.types';

const creating = unlockStep('creating', 'prepare', 1_000);
const preparing = unlockStep('preparing', 'startRental');
const ready = unlockStep('ready', 'complete', 1_000);

function unlocking(action: UnlockStep['action']) {
  return unlockStep('unlocking', action);
}

function unlockStep(
  state: UnlockStep['state'],
  action: UnlockStep['action'],
  timeout = 0,
): UnlockStep {
  return { id: state, state, action, timeout };
}

function panelSteps(dependsOn?: StartRentalStepConfig['dependsOn']) {
  return [
    panelStep('membership', 'top', 'left'),
    panelStep('voucher', 'top', 'right', dependsOn),
    panelStep('payment', 'bottom', 'left', dependsOn),
  ];
}

function panelStep(
  id: StartRentalStepConfig['id'],
  vertical: NotchPosition['vertical'],
  horizontal: NotchPosition['horizontal'],
  dependsOn?: StartRentalStepConfig['dependsOn'],
): StartRentalStepConfig {
  return {
    id,
    // Never shown, so not translated: the panel has its own titles.
    title: `startRental.steps.${id}.title`,
    componentType: id,
    dependsOn,
    props: { notchPosition: { vertical, horizontal, offset: 30 } },
  };
}

const inFourHours = { enabled: true, defaultDurationHours: 4, useOperatingHours: true };

const alwaysShowsUnlockingPage = {
  customUnlockingPage: true,
  customUnlockingPageMode: 'always',
} as const;

const cityBikes = [{ dataImage: pictures.cityBike1 }, { dataImage: pictures.cityBike2 }];

function imagesWithUnlockingPage(dataImage: Picture) {
  return {
    rental: [
      {
        customUnlockingPage: true,
        text: translate('startRental.axaUnlockingTitle'),
        dataImage,
        subtext: translate('startRental.axaUnlockingSubtext'),
      },
      ...cityBikes,
    ],
  };
}

/** Also for lawn games, and for hardware that is not in the catalogue. */
export const kayakStartRentalConfig: StartRentalConfig = {
  unlockingProcess: { type: 'api', steps: [preparing, unlocking('unlockHardware'), ready] },
  steps: panelSteps(['membership']),
  ...alwaysShowsUnlockingPage,
  images: {
    rental: [
      {
        customUnlockingPage: true,
        text: translate('startRental.pullFirmlyWhenClick'),
        dataImage: pictures.kayakUnlocking,
        subtext: translate('startRental.pullFirmlyFromMiddle'),
      },
      { dataImage: pictures.rental1 },
      { dataImage: pictures.rental2 },
      { dataImage: pictures.kayak },
    ],
  },
  endBy: inFourHours,
};

export const axaLockStartRentalConfig: StartRentalConfig = {
  unlockingProcess: {
    type: 'bluetooth',
    bleHandler: 'axa',
    steps: [preparing, unlocking('connectBluetooth'), ready],
  },
  steps: panelSteps(['membership', 'instructions']),
  ...alwaysShowsUnlockingPage,
  images: imagesWithUnlockingPage(pictures.axaUnlocking),
  endBy: inFourHours,
};

export const axaLockV2StartRentalConfig: StartRentalConfig = {
  unlockingProcess: {
    type: 'bluetooth',
    bleHandler: 'axa',
    steps: [creating, preparing, unlocking('connectBluetooth'), ready],
  },
  steps: panelSteps(),
  ...alwaysShowsUnlockingPage,
  images: imagesWithUnlockingPage(pictures.axaUnlocking),
  endBy: inFourHours,
};

export const kingmeterStartRentalConfig: StartRentalConfig = {
  unlockingProcess: {
    type: 'api',
    steps: [creating, preparing, unlocking('unlockHardware'), ready],
  },
  steps: panelSteps(),
  ...alwaysShowsUnlockingPage,
  images: imagesWithUnlockingPage(pictures.kingmeterUnlocking),
  endBy: inFourHours,
};

export const serverUnlockStartRentalConfig: StartRentalConfig = {
  unlockingProcess: { type: 'api', steps: [preparing, unlocking('unlockHardware')] },
  steps: panelSteps(),
  images: { rental: cityBikes },
  endBy: inFourHours,
};

export const omniStartRentalConfig: StartRentalConfig = {
  unlockingProcess: {
    type: 'bluetooth',
    bleHandler: 'omni',
    steps: [creating, preparing, unlocking('connectBluetooth'), ready],
  },
  steps: panelSteps(),
  ...alwaysShowsUnlockingPage,
  images: { rental: cityBikes },
};

export const onBikeLockStartRentalConfig: StartRentalConfig = {
  unlockingProcess: {
    type: 'bluetooth',
    bleHandler: 'velkaro',
    steps: [creating, preparing, unlocking('connectBluetooth'), ready],
  },
  steps: panelSteps(),
  images: { rental: cityBikes },
};

export const controllerBoardStartRentalConfig: StartRentalConfig = {
  skipsStartCheck: true,
  isLocker: true,
  unlockingProcess: {
    type: 'bluetooth',
    bleHandler: 'velkaro',
    steps: [creating, preparing, unlocking('connectBluetooth'), ready],
  },
  steps: panelSteps(),
  customUnlockingPage: true,
  images: {
    rental: [
      {
        customUnlockingPage: true,
        text: 'Searching for Lock',
        dataImage: pictures.tHandle,
        subtext: 'Turn the lock counter-clockwise \nto unlock the locker.',
      },
      ...cityBikes,
    ],
  },
};

export const nokeStartRentalConfig: StartRentalConfig = {
  unlockingProcess: { type: 'api', steps: [preparing, unlocking('unlockHardwareNoke')] },
  steps: panelSteps(),
  images: { rental: cityBikes },
  endBy: inFourHours,
};

export const swingStartRentalConfig: StartRentalConfig = {
  unlockingProcess: {
    type: 'bluetooth',
    bleHandler: 'velkaro',
    steps: [preparing, unlocking('unlockHardwareSwing')],
  },
  steps: panelSteps(),
  images: { rental: cityBikes },
};
