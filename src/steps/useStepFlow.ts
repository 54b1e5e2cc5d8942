import { useIsFocused } from 'expo-router';
import { useInsertionEffect, useReducer, useRef, useState } from 'react';

import type { EndRentalConfig, EndRentalStepConfig, StepId } from '@/catalogue/endRental.types';
import { useAppTranslation } from '@/localisation';
import { useAnnounced } from '@/shell/platform/useAnnounced';

import type { StepBarContent } from './frame/StepBar';
import { stepAnnouncements } from './stepCard';
import {
  areAllStepsDone,
  canSkipLocationCheck,
  currentStepOf,
  progressOf,
  startStepFlow,
  type StepErrorKind,
  type StepFlowAction,
  stepFlowReducer,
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

  // The operations below never change, so memoized cards do not render again. They read from this ref.
  const latest = useRef({ options, flow });
  useInsertionEffect(() => {
    latest.current = { options, flow };
  });

  const [operations] = useState(() => {
    function dispatchAction(action: StepFlowAction) {
      const { options: screen, flow: before } = latest.current;
      const after = stepFlowReducer(before, action);
      // The next action may come before the next render.
      latest.current = { options: screen, flow: after };
      dispatch(action);
      if (areAllStepsDone(after) && !areAllStepsDone(before)) screen.onAllDone?.();
    }
    function handleStepComplete(stepId: StepId, completed: boolean) {
      const { options: screen, flow: now } = latest.current;
      const steps = now.config?.steps ?? [];
      const step = steps.find(({ id }) => id === stepId);
      const photoFollows = completed && step?.photoFollows;
      if (photoFollows && screen.onCameraClick && stepId === steps.at(-1)?.id) {
        // The last step is done once the photo is taken: until then it waits for the rider.
        dispatchAction({ type: 'await rider', stepId });
        screen.onCameraClick();
        return;
      }
      dispatchAction({ type: 'complete', stepId, completed });
      if (!photoFollows) return;
      // Lets the rider see the confirmed location before the camera covers it.
      if (step.componentType === 'location') setTimeout(openCamera, 300);
      else openCamera();
    }
    /** Does nothing while another step comes before the photo. */
    function openCamera() {
      const { options: screen, flow: now } = latest.current;
      if (currentStepOf(now)?.componentType === 'photo') screen.onCameraClick?.();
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

  const { failure, locationContinued } = flow;
  const stepConfig = currentStepOf(flow);
  const announcements = flow.config?.steps.flatMap(step => {
    const state = stepStateOf(flow, step.id);
    return stepAnnouncements(
      { step, state, isCurrentStep: step === stepConfig, locationContinued },
      t,
    );
  });
  useAnnounced(announcements ?? []);

  function barContent(): StepBarContent {
    if (failure) {
      const onRetry = () => {
        options.onRetry?.(failure.stepId);
        operations.handleStepRetry(failure.stepId);
      };
      if (canSkipLocationCheck(flow, failure)) {
        const onContinue = () => operations.continueDespiteLocation(failure.stepId);
        return { shows: 'failure', actions: { onRetry, onContinue } };
      }
      const onCancel = failure.kind.startsWith('location') ? undefined : options.onCancel;
      return { shows: 'failure', actions: { onRetry, onCancel } };
    }
    if (flow.config?.newConfigKayak && stepConfig) {
      const onDone = () => operations.onNextStep(stepConfig);
      // No press while the lock works: a rider who went on could leave it open.
      const isBusy = stepConfig.props?.autoCompleted === true;
      return { shows: 'step', step: stepConfig, isBusy, onDone };
    }
    return { shows: 'progress', config: flow.config, state: progressOf(flow) };
  }

  return {
    ...operations,
    /** The state of all steps, for rules of the screen's own. */
    flow,
    /** Props for the `EndRentalStepFactory` of a step. */
    stepProps: (step: EndRentalStepConfig) => ({
      step,
      state: stepStateOf(flow, step.id),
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
    /** For the `StepBar` under the list. */
    barContent: barContent(),
  };
}
