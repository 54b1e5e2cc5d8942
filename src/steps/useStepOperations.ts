import { useInsertionEffect, useRef, useState } from 'react';

import type { EndRentalStepConfig, StepId } from '@/catalogue/endRental.types';

import {
  areAllStepsDone,
  currentStepOf,
  type StepErrorKind,
  type StepFlowState,
  type TickedItems,
} from './stepFlow';
import { type StepFlowAction, stepFlowReducer } from './stepFlowReducer';

export type StepFlowOptions = {
  /** All steps are done. Never called for a list without steps. */
  onAllDone?: () => void;
  /** Opens the camera. Undefined while no photo is wanted. */
  onCameraClick?: () => void;
  /** Called after "Retry" is pressed in the bar, just before the step starts again. */
  onRetry?: (stepId: StepId) => void;
  /** The rider continued after a failed location check. */
  onContinue?: () => void;
  /** "Cancel" beside "Retry". Without it the bar offers "Retry" alone. */
  onCancel?: () => void;
};

export type StepOperations = ReturnType<typeof useStepOperations>;

/**
 * Returns the functions that change the state of the steps. They stay the same functions on each
 * render, so that memoized cards do not render again.
 */
export function useStepOperations(
  flow: StepFlowState,
  options: StepFlowOptions,
  dispatch: (action: StepFlowAction) => void,
) {
  const latest = useRef({ flow, options });
  useInsertionEffect(() => {
    latest.current = { flow, options };
  });

  const [operations] = useState(() => {
    function dispatchAction(action: StepFlowAction) {
      const { flow: before, options: latestOptions } = latest.current;
      // The action is applied here, too, because another one may come before React has applied it.
      const after = stepFlowReducer(before, action);
      latest.current.flow = after;
      dispatch(action);
      if (areAllStepsDone(after) && !areAllStepsDone(before)) latestOptions.onAllDone?.();
    }

    function handleStepComplete(stepId: StepId, completed: boolean) {
      const step = latest.current.flow.config?.steps.find(({ id }) => id === stepId);
      if (completed && step?.photoFollows) completeBeforePhoto(step);
      else dispatchAction({ type: 'complete', stepId, completed });
    }

    function completeBeforePhoto({ id: stepId, componentType }: EndRentalStepConfig) {
      const { onCameraClick } = latest.current.options;
      const isLastStep = stepId === latest.current.flow.config?.steps.at(-1)?.id;
      if (isLastStep && onCameraClick) {
        // The last step is done once the photo is taken: until then it waits for the rider.
        dispatchAction({ type: 'await rider', stepId });
        onCameraClick();
        return;
      }
      dispatchAction({ type: 'complete', stepId, completed: true });
      // Lets the rider see the confirmed location before the camera covers it.
      if (componentType === 'location') setTimeout(openCamera, 300);
      else openCamera();
    }

    /** Does nothing while another step comes before the photo. */
    function openCamera() {
      const currentStep = currentStepOf(latest.current.flow);
      if (currentStep?.componentType === 'photo') latest.current.options.onCameraClick?.();
    }

    return {
      handleStepComplete,
      openCamera,
      handleStepExpand: (stepId: StepId, expanded: boolean) =>
        dispatchAction({ type: 'expand', stepId, expanded }),
      handleStepError: (stepId: StepId, isError: boolean, message: string, kind: StepErrorKind) =>
        dispatchAction(
          isError ? { type: 'fail', stepId, message, kind } : { type: 'clear error', stepId },
        ),
      /** Starts the step's own work again: its location check or its lock command. */
      handleStepRetry: (stepId: StepId) => dispatchAction({ type: 'retry', stepId }),
      /** The phone has reached the lock: the card now tells the rider how to close it. */
      handleLockReached: (stepId: StepId) => dispatchAction({ type: 'await rider', stepId }),
      setItems: (change: (items: TickedItems) => TickedItems) =>
        dispatchAction({ type: 'tick', change }),
      continueDespiteLocation(stepId: StepId) {
        dispatchAction({ type: 'continue despite location', stepId });
        latest.current.options.onContinue?.();
      },
      /** Confirms the current step. Called by the wide button under the list. */
      onNextStep({ id, componentType }: EndRentalStepConfig) {
        if (componentType === 'photo') openCamera();
        else handleStepComplete(id, true);
      },
    };
  });

  return operations;
}
