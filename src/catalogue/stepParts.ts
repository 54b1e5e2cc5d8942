import { type TextKey, translateEndRental } from '@/localisation';

import type {
  EndRentalConfig,
  EndRentalStepConfig,
  EndRentalStepProps,
  NotchPosition,
  StepItem,
  StepItemIcon,
} from './endRental.types';
import type { Picture } from './pictures';

/** A step as it is passed to `stepsInOrder`. */
export type StepDefinition = Omit<EndRentalStepConfig, 'dependsOn'>;

export const bluetoothLocking = { requireLocking: true, lockingProcess: 'bluetooth' } as const;

/** Builds a list in which each step can be done once all steps before it are done. */
export function stepsInOrder(
  steps: StepDefinition[],
  options?: Omit<EndRentalConfig, 'steps' | 'initialState'>,
): EndRentalConfig {
  return {
    ...options,
    initialState: '',
    steps: steps.map((step, index) => {
      const next = steps[index + 1];
      return {
        triggerNextStep: true,
        ...step,
        nextStepState: next ? (next.stage ?? next.id) : step.nextStepState,
        dependsOn: steps.slice(0, index).map(({ id }) => id),
        props: { notchPosition: topNotch('left', 30), ...step.props },
      };
    }),
  };
}

/** A step that opens with a text and a picture of what to do with the lock. */
export function instructionStep(
  textGroup:
    | 'ringLock'
    | 'cableLock'
    | 'rackLock'
    | 'ringLockOmniNoCable'
    | 'dockBike'
    | 'padLock'
    | 'swingLock'
    | 'tHandle',
  imageInfo: Picture,
  { props, ...step }: Omit<StepDefinition, 'title' | 'componentType'>,
): StepDefinition {
  return {
    title: translateEndRental(`steps.${textGroup}.title`),
    titleDone: step.lock && translateEndRental(`steps.${textGroup}.locked`),
    componentType: 'info',
    preExpanded: true,
    ...step,
    props: {
      infoText: translateEndRental(`steps.${textGroup}.text`),
      imageInfo,
      mustShowIcon: true,
      ...props,
    },
  };
}

/** A step that the rider ticks off, unless its lock reports first that it is done. */
export function confirmationStep({
  props,
  ...step
}: Omit<StepDefinition, 'componentType'>): StepDefinition {
  return { componentType: 'toggle', ...step, props: { mustShowIcon: true, ...props } };
}

export function topNotch(horizontal: 'left' | 'right', offset: number): NotchPosition {
  return { vertical: 'top', horizontal, offset };
}

export function stepItems(...icons: StepItemIcon[]): StepItem[] {
  return icons.map(icon => ({ id: icon, icon }));
}

export function confirmButtonProps(translationKey: TextKey): EndRentalStepProps {
  // `text` is never shown, since there is a `translationKey`.
  return {
    accessibilityButton: { enabled: true, text: 'Cable Lock is Locked', translationKey },
  };
}
