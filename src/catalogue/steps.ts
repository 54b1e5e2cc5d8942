import { type TextKey, translateEndRental as text } from '@/localisation';

import type {
  EndRentalConfig,
  EndRentalStepConfig,
  EndRentalStepProps,
  NotchPosition,
  StepIcon,
  StepItem,
} from './endRental.types';
import { type Picture, pictures } from './pictures';

export type Step = Omit<EndRentalStepConfig, 'dependsOn'>;

export const overBluetooth = { requireLocking: true, lockingProcess: 'bluetooth' } as const;

/** Each step can be done once all before it are done. */
export function inOrder(
  steps: Step[],
  more?: Omit<EndRentalConfig, 'initialState' | 'steps'>,
): EndRentalConfig {
  return {
    initialState: '',
    ...more,
    steps: steps.map((step, index) => ({
      triggerNextStep: step.nextStepState !== undefined,
      ...step,
      ...(index > 0 && { dependsOn: steps.slice(0, index).map(({ id }) => id) }),
      props: { notchPosition: notch('left', 30), ...step.props },
    })),
  };
}

/** Says and shows what to do with a lock. */
export function instruction(
  texts:
    | 'ringLock'
    | 'cableLock'
    | 'rackLock'
    | 'ringLockOmniNoCable'
    | 'dockBike'
    | 'padLock'
    | 'swingLock'
    | 'tHandle',
  imageInfo: Picture,
  { props, ...step }: Omit<Step, 'title' | 'componentType'>,
): Step {
  return {
    title: text(`steps.${texts}.title`),
    componentType: 'info',
    ...step,
    props: { infoText: text(`steps.${texts}.text`), imageInfo, mustShowIcon: true, ...props },
  };
}

/** Asks the rider to confirm something that the app cannot see. */
export function confirmation({ props, ...step }: Omit<Step, 'componentType'>): Step {
  return { componentType: 'toggle', ...step, props: { mustShowIcon: true, ...props } };
}

export const openPadlock = instruction('padLock', pictures.padlock, {
  id: 'padlock',
  nextStepState: 'returnedPadlock',
  props: overBluetooth,
});

export const openSwingLock = instruction('swingLock', pictures.swingLock, {
  id: 'swingLock',
  nextStepState: 'returnedPadlock',
  props: overBluetooth,
});

export const openTHandle = instruction('tHandle', pictures.tHandle, {
  id: 'swingLock',
  nextStepState: 'returnedPadlock',
  props: overBluetooth,
});

export const photo: Step = {
  id: 'photo',
  title: text('steps.photo.title'),
  componentType: 'photo',
  props: { notchPosition: notch('right', 60), mustShowIcon: true },
};

export function notch(horizontal: 'left' | 'right', offset: number): NotchPosition {
  return { vertical: 'top', horizontal, offset };
}

export function items(...icons: StepIcon[]): StepItem[] {
  return icons.map(icon => ({ id: icon, icon }));
}

export function confirmButton(translationKey: TextKey): EndRentalStepProps {
  return {
    accessibilityButton: { enabled: true, text: 'Cable Lock is Locked', translationKey },
  };
}
