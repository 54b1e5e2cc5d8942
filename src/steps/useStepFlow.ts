import { useIsFocused } from 'expo-router';
import { useInsertionEffect, useReducer, useRef, useState } from 'react';

import type { EndRentalConfig, EndRentalStepConfig, StepId } from '@/catalogue/endRental.types';
import { useAppTranslation } from '@/localisation';
import { useAnnounced } from '@/shell/platform/useAnnounced';

import type { RetryActions } from './frame/RetryBar';
import type { StepBarContent } from './frame/StepBar';
import { stepAnnouncements } from './stepCard';
import {
  areAllStepsDone,
  canSkipLocationCheck,
  currentStepOf,
  progressOf,
  startStepFlow,
  type StepErrorKind,
  type StepFailure,
  type StepFlowAction,
  stepFlowReducer,
  type StepFlowState,
  stepStateOf,
  type TickedItems,
} from './stepFlow';

export type StepFlowOptions = {
  /** All steps are done. Never called for a list without steps. */
  onAllDone?: () => void;
  /** Opens the camera. Left out while the system wants no photo. */
  onCameraClick?: () => void;
  /** The rider pressed "Retry". The step starts again by itself. */
  onRetry?: (stepId: StepId) => void;
  /** The rider continued after a failed location check. */
  onContinue?: () => void;
  /** "Cancel" beside "Retry". Without it the bar offers "Retry" alone. */
  onCancel?: () => void;
};

/**
 * Holds the state of a list of steps. It starts over only when the content of `config` changes, so
 * `config` may be a new object on each render.
 */
export function useStepFlow(config: EndRentalConfig | undefined, options: StepFlowOptions = {}) {
  const { t } = useAppTranslation();
  const isInFront = useIsFocused();
  const { onCameraClick } = options;
  const [flow, dispatch] = useReducer(stepFlowReducer, config, startStepFlow);
  const configJson = JSON.stringify(config);
  const [shownConfigJson, setShownConfigJson] = useState(configJson);

  if (shownConfigJson !== configJson) {
    setShownConfigJson(configJson);
    dispatch({ type: 'start', config });
  }

  const operations = useStepOperations({ options, flow }, dispatch);

  const { failure, locationContinued } = flow;
  const currentStep = currentStepOf(flow);
  const announcements = flow.config?.steps.flatMap(step => {
    const state = stepStateOf(flow, step.id);
    return stepAnnouncements(
      { step, state, isCurrentStep: step === currentStep, locationContinued },
      t,
    );
  });
  useAnnounced(announcements ?? []);

  function barContent(): StepBarContent {
    if (failure) return { shows: 'failure', actions: retryActions(failure) };
    if (flow.config?.newConfigKayak && currentStep) {
      const onDone = () => operations.onNextStep(currentStep);
      // No press while the lock works: a rider who went on could leave it open.
      const isBusy = currentStep.props?.autoCompleted === true;
      return { shows: 'step', step: currentStep, isBusy, onDone };
    }
    return { shows: 'progress', config: flow.config, state: progressOf(flow) };
  }

  function retryActions({ stepId, kind }: StepFailure): RetryActions {
    const onRetry = () => {
      options.onRetry?.(stepId);
      operations.handleStepRetry(stepId);
    };
    if (canSkipLocationCheck(flow, { stepId, kind })) {
      return { onRetry, onContinue: () => operations.continueDespiteLocation(stepId) };
    }
    return { onRetry, onCancel: kind.startsWith('location') ? undefined : options.onCancel };
  }

  return {
    ...operations,
    /** The state of all steps, for rules of the screen's own. */
    flow,
    /** Props for the `EndRentalStepFactory` of a step. */
    stepProps: (step: EndRentalStepConfig) => ({
      step,
      state: stepStateOf(flow, step.id),
      isCurrentStep: step.id === currentStep?.id,
      isInFront,
      locationContinued,
      newCheckListConfig: flow.config?.newConfigKayak,
      items: flow.items,
      setItems: operations.setItems,
      onStepComplete: operations.handleStepComplete,
      onStepExpand: operations.handleStepExpand,
      onStepError: operations.handleStepError,
      onStepRetry: operations.handleStepRetry,
      onLockReached: operations.handleLockReached,
      onCameraClick: onCameraClick && operations.openCamera,
    }),
    /** For the `StepBar` under the list. */
    barContent: barContent(),
  };
}

/**
 * What riders, locks and the location check do to the steps. These functions never change, so that
 * memoized cards do not render again.
 */
function useStepOperations(
  current: { options: StepFlowOptions; flow: StepFlowState },
  dispatch: (action: StepFlowAction) => void,
) {
  const latest = useRef(current);
  useInsertionEffect(() => {
    latest.current = current;
  });

  const [operations] = useState(() => {
    function dispatchAction(action: StepFlowAction) {
      const { options, flow: before } = latest.current;
      const after = stepFlowReducer(before, action);
      // The next action may come before the next render.
      latest.current = { options, flow: after };
      dispatch(action);
      if (areAllStepsDone(after) && !areAllStepsDone(before)) options.onAllDone?.();
    }

    function handleStepComplete(stepId: StepId, completed: boolean) {
      const step = latest.current.flow.config?.steps.find(({ id }) => id === stepId);
      if (completed && step?.photoFollows) completeBeforePhoto(step);
      else dispatchAction({ type: 'complete', stepId, completed });
    }

    function completeBeforePhoto({ id: stepId, componentType }: EndRentalStepConfig) {
      const { options, flow } = latest.current;
      const isLastStep = stepId === flow.config?.steps.at(-1)?.id;
      if (isLastStep && options.onCameraClick) {
        // The last step is done once the photo is taken: until then it waits for the rider.
        dispatchAction({ type: 'await rider', stepId });
        options.onCameraClick();
        return;
      }
      dispatchAction({ type: 'complete', stepId, completed: true });
      // Lets the rider see the confirmed location before the camera covers it.
      if (componentType === 'location') setTimeout(openCamera, 300);
      else openCamera();
    }

    /** Does nothing while another step comes before the photo. */
    function openCamera() {
      const { options, flow } = latest.current;
      if (currentStepOf(flow)?.componentType === 'photo') options.onCameraClick?.();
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
      setItems: (edit: (items: TickedItems) => TickedItems) =>
        dispatchAction({ type: 'tick', change: edit }),
      continueDespiteLocation(stepId: StepId) {
        dispatchAction({ type: 'continue despite location', stepId });
        latest.current.options.onContinue?.();
      },
      /** The wide button under the list confirms the current step. */
      onNextStep({ id, componentType }: EndRentalStepConfig) {
        if (componentType === 'photo') openCamera();
        else handleStepComplete(id, true);
      },
    };
  });

  return operations;
}
