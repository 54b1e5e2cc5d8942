import { useInsertionEffect, useReducer, useRef, useState } from 'react';

import type { EndRentalConfig, EndRentalStepConfig, StepId } from '@/catalogue/endRental.types';

import type { StepBarContent } from './frame/StepBar';
import {
  currentStepOf,
  progressOf,
  startStepFlow,
  stateOf,
  stepFlowReducer,
  withoutPhotoStep,
  type StepErrorKind,
  type StepFlowState,
  type Ticks,
} from './stepFlow';

export type StepFlowOptions = {
  /** The system wants no photo: the list is shown without that step. */
  withoutPhoto?: boolean;
  /**
   * Hears of every completion before it is recorded. True means that the screen has taken care of
   * it and the step stays as it is.
   */
  onComplete?: (stepId: StepId, completed: boolean, flow: StepFlowState) => boolean | void;
  /** Opens the camera. Left out while the system wants no photo. */
  onCameraClick?: () => void;
  /** The rider pressed "Retry" in the error bar. The step starts afresh without the screen. */
  onRetry?: (stepId: StepId) => void;
  /** The rider goes on although their location was refused. */
  onContinue?: () => void;
  /** "Cancel" in the error bar. Without it the bar offers "Retry" alone. */
  onCancel?: () => void;
};

/**
 * Keeps the steps of a screen. The list starts over only when `config` holds other steps than
 * before, so it may be worked out anew on every drawing.
 */
export function useStepFlow(config: EndRentalConfig | undefined, options: StepFlowOptions = {}) {
  const { withoutPhoto = false, onCameraClick } = options;
  const shown = config && withoutPhoto ? withoutPhotoStep(config) : config;

  const [flow, dispatch] = useReducer(stepFlowReducer, shown, startStepFlow);
  // Compared by what it holds: a list that is worked out on every drawing is always another one.
  const list = JSON.stringify(config);
  const [given, setGiven] = useState({ list, withoutPhoto });

  if (given.list !== list || given.withoutPhoto !== withoutPhoto) {
    setGiven({ list, withoutPhoto });
    if (given.list !== list) dispatch({ type: 'start', config: shown });
    else if (shown) dispatch({ type: 'change list', config: shown });
  }

  // Cards keep the operations they were given, so that they are drawn again only for their own step.
  const latest = useRef({ options, flow });
  useInsertionEffect(() => {
    latest.current = { options, flow };
  });

  const [operations] = useState(() => {
    function handleStepComplete(stepId: StepId, completed: boolean) {
      const { options: screen, flow: now } = latest.current;
      if (!screen.onComplete?.(stepId, completed, now)) {
        dispatch({ type: 'complete', stepId, completed });
      }
    }
    function handleStepExpand(stepId: StepId, expanded: boolean) {
      dispatch({ type: 'expand', stepId, expanded });
    }
    function handleStepError(
      stepId: StepId,
      isError: boolean,
      message: string,
      kind: StepErrorKind,
    ) {
      dispatch(isError ? { type: 'fail', stepId, message, kind } : { type: 'clear error', stepId });
    }
    /** Starts the step's own work afresh: its location check or its lock command. */
    function handleStepRetry(stepId: StepId) {
      dispatch({ type: 'retry', stepId });
    }
    function setItems(change: (items: Ticks) => Ticks) {
      dispatch({ type: 'tick', change });
    }
    function openCamera() {
      latest.current.options.onCameraClick?.();
    }
    /** The wide button under the list confirms the current step. */
    function onNextStep(stepId: StepId) {
      handleStepComplete(stepId, stepId !== 'photo');
      if (stepId === 'doorIsLock' || stepId === 'photo') openCamera();
    }
    return {
      handleStepComplete,
      handleStepExpand,
      handleStepError,
      handleStepRetry,
      setItems,
      openCamera,
      onNextStep,
    };
  });

  const { failure } = flow;
  const stepConfig = currentStepOf(flow);
  function continueDespiteLocation() {
    dispatch({ type: 'continue despite location' });
    options.onContinue?.();
  }

  function barContent(): StepBarContent {
    if (failure) {
      const onRetry = () => {
        options.onRetry?.(failure.stepId);
        operations.handleStepRetry(failure.stepId);
      };
      if (failure.kind !== 'location') {
        return { shows: 'failure', waysOn: { onRetry, onCancel: options.onCancel } };
      }
      const onContinue = stepConfig?.locationRequired ? undefined : continueDespiteLocation;
      return { shows: 'failure', waysOn: { onRetry, onContinue } };
    }
    if (flow.config?.newConfigKayak && stepConfig) {
      const onDone = () => operations.onNextStep(stepConfig.id);
      return { shows: 'step', step: stepConfig, onDone };
    }
    return { shows: 'progress', config: flow.config, state: progressOf(flow) };
  }

  return {
    ...operations,
    /** For the screen's own rules. */
    flow,
    /** What a step's `EndRentalStepFactory` needs to know from here. */
    stepProps: (step: EndRentalStepConfig) => ({
      step,
      state: stateOf(flow, step.id),
      isCurrentStep: step.id === stepConfig?.id,
      locationContinued: flow.locationContinued,
      newCheckListConfig: flow.config?.newConfigKayak,
      items: flow.items,
      setItems: operations.setItems,
      onStepComplete: operations.handleStepComplete,
      onStepExpand: operations.handleStepExpand,
      onStepError: operations.handleStepError,
      onStepRetry: operations.handleStepRetry,
      onCameraClick: onCameraClick && operations.openCamera,
    }),
    /** What the list's `StepBar` shows. */
    barContent: barContent(),
  };
}
