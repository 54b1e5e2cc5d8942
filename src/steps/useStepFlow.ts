import { useIsFocused } from 'expo-router';
import { useInsertionEffect, useReducer, useRef, useState } from 'react';

import type { EndRentalConfig, EndRentalStepConfig, StepId } from '@/catalogue/endRental.types';
import { useAppTranslation } from '@/localisation';
import { useAnnounced } from '@/shell/platform/useAnnounced';

import type { StepBarContent } from './frame/StepBar';
import { stepNews } from './stepCard';
import {
  currentStepOf,
  progressOf,
  isAllDone,
  mayGoOn,
  startStepFlow,
  stateOf,
  stepFlowReducer,
  type StepErrorKind,
  type StepFlowAction,
  type Ticks,
} from './stepFlow';

export type StepFlowOptions = {
  /** The last step was done, whichever way. A list without steps never gets there. */
  onAllDone?: () => void;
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
  const { t } = useAppTranslation();
  const isInFront = useIsFocused();
  const { onCameraClick } = options;
  const [flow, dispatch] = useReducer(stepFlowReducer, config, startStepFlow);
  // Compared by what it holds: a list that is worked out on every drawing is always another one.
  const list = JSON.stringify(config);
  const [shown, setShown] = useState(list);

  if (shown !== list) {
    setShown(list);
    dispatch({ type: 'start', config });
  }

  // Cards keep the operations they were given, so that they are drawn again only for their own step.
  const latest = useRef({ options, flow });
  useInsertionEffect(() => {
    latest.current = { options, flow };
  });

  const [operations] = useState(() => {
    function change(action: StepFlowAction) {
      const { options: screen, flow: before } = latest.current;
      const after = stepFlowReducer(before, action);
      // Another change may come before the screen is drawn anew.
      latest.current = { options: screen, flow: after };
      dispatch(action);
      if (isAllDone(after) && !isAllDone(before)) screen.onAllDone?.();
    }
    function handleStepComplete(stepId: StepId, completed: boolean) {
      const { options: screen, flow: now } = latest.current;
      const steps = now.config?.steps ?? [];
      const step = steps.find(({ id }) => id === stepId);
      const photoFollows = completed && step?.photoFollows;
      if (photoFollows && screen.onCameraClick && stepId === steps.at(-1)?.id) {
        // Its list is done once the photo is taken. Who comes back without one is waited for.
        change({ type: 'await rider', stepId });
        screen.onCameraClick();
        return;
      }
      change({ type: 'complete', stepId, completed });
      if (!photoFollows) return;
      // Riders see first that their place is confirmed.
      if (step.componentType === 'location') setTimeout(openCamera, 300);
      else openCamera();
    }
    /** Unless another step comes before the photo. */
    function openCamera() {
      const { options: screen, flow: now } = latest.current;
      if (currentStepOf(now)?.componentType === 'photo') screen.onCameraClick?.();
    }
    return {
      handleStepComplete,
      openCamera,
      handleStepExpand: (stepId: StepId, expanded: boolean) =>
        change({ type: 'expand', stepId, expanded }),
      handleStepError: (stepId: StepId, isError: boolean, message: string, kind: StepErrorKind) =>
        change(isError ? { type: 'fail', stepId, message, kind } : { type: 'clear error', stepId }),
      /** Starts the step's own work afresh: its location check or its lock command. */
      handleStepRetry: (stepId: StepId) => change({ type: 'retry', stepId }),
      /** The lock was reached: the card tells the rider how to close it. */
      handleLockReached: (stepId: StepId) => change({ type: 'await rider', stepId }),
      setItems: (edit: (items: Ticks) => Ticks) => change({ type: 'tick', change: edit }),
      continueDespiteLocation(stepId: StepId) {
        change({ type: 'continue despite location', stepId });
        latest.current.options.onContinue?.();
      },
      /** The wide button under the list confirms the current step. */
      onNextStep({ id, componentType }: EndRentalStepConfig) {
        if (componentType === 'photo') openCamera();
        else handleStepComplete(id, true);
      },
    };
  });

  const { failure, locationContinued } = flow;
  const stepConfig = currentStepOf(flow);
  const news = flow.config?.steps.flatMap(step => {
    const state = stateOf(flow, step.id);
    return stepNews({ step, state, isCurrentStep: step === stepConfig, locationContinued }, t);
  });
  useAnnounced(news ?? []);

  function barContent(): StepBarContent {
    if (failure) {
      const onRetry = () => {
        options.onRetry?.(failure.stepId);
        operations.handleStepRetry(failure.stepId);
      };
      if (mayGoOn(flow, failure)) {
        const onContinue = () => operations.continueDespiteLocation(failure.stepId);
        return { shows: 'failure', waysOn: { onRetry, onContinue } };
      }
      const onCancel = failure.kind.startsWith('location') ? undefined : options.onCancel;
      return { shows: 'failure', waysOn: { onRetry, onCancel } };
    }
    if (flow.config?.newConfigKayak && stepConfig) {
      const onDone = () => operations.onNextStep(stepConfig);
      // Who goes on from a lock that still opens may leave it open behind them.
      const isBusy = stepConfig.props?.autoCompleted === true;
      return { shows: 'step', step: stepConfig, isBusy, onDone };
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
    /** What the list's `StepBar` shows. */
    barContent: barContent(),
  };
}
