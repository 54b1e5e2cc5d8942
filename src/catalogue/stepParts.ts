import { type TextKey, translateEndRental as text } from '@/localisation';

import type {
  EndRentalConfig,
  EndRentalStepConfig,
  EndRentalStepProps,
  NotchPosition,
  StepIcon,
  StepItem,
} from './endRental.types';
import type { Picture } from './pictures';

export type Step = Omit<EndRentalStepConfig, 'dependsOn'>;

export const overBluetooth = { requireLocking: true, lockingProcess: 'bluetooth' } as const;

/** Each step can be done once all before it are done. */
export function inOrder(
  steps: Step[],
  more?: Omit<EndRentalConfig, 'steps' | 'initialState'>,
): EndRentalConfig {
  const stages = steps.map(({ stage, id }) => stage ?? id);
  return {
    ...more,
    initialState: '',
    steps: steps.map((step, index) => {
      const nextStepState = stages[index + 1] ?? step.nextStepState;
      return {
        triggerNextStep: nextStepState !== undefined,
        ...step,
        nextStepState,
        dependsOn: steps.slice(0, index).map(({ id }) => id),
        props: { notchPosition: notch('left', 30), ...step.props },
      };
    }),
  };
}

/** Says and shows what to do with a lock, as soon as it is its turn. */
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
    titleDone: step.lock && text(`steps.${texts}.locked`),
    componentType: 'info',
    preExpanded: true,
    ...step,
    props: { infoText: text(`steps.${texts}.text`), imageInfo, mustShowIcon: true, ...props },
  };
}

/** Asks the rider to confirm something that the app cannot see. */
export function confirmation({ props, ...step }: Omit<Step, 'componentType'>): Step {
  return { componentType: 'toggle', ...step, props: { mustShowIcon: true, ...props } };
}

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
