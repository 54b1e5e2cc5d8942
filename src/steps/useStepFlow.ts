import { useIsFocused } from 'expo-router';
import { useReducer, useState } from 'react';

import type { EndRentalConfig, EndRentalStepConfig } from '@/catalogue/endRental.types';
import { useAppTranslation } from '@/localisation';
import { useAnnounced } from '@/shell/platform/useAnnounced';

import type { StepBarContent } from './frame/StepBar';
import { stepAnnouncements } from './stepCard';
import {
  canSkipLocationCheck,
  currentStepOf,
  progressOf,
  type StepFlowState,
  stepStateOf,
} from './stepFlow';
import { startStepFlow, stepFlowReducer } from './stepFlowReducer';
import { type StepFlowOptions, type StepOperations, useStepOperations } from './useStepOperations';

/**
 * Holds the state of a list of steps. It starts over only when the content of `config` changes, so
 * `config` may be a new object on each render.
 */
export function useStepFlow(config: EndRentalConfig | undefined, options: StepFlowOptions = {}) {
  const { t } = useAppTranslation();
  const isInFront = useIsFocused();
  const [flow, dispatch] = useReducer(stepFlowReducer, config, startStepFlow);
  const configJson = JSON.stringify(config);
  const [shownConfigJson, setShownConfigJson] = useState(configJson);

  if (shownConfigJson !== configJson) {
    setShownConfigJson(configJson);
    dispatch({ type: 'start', config });
  }

  const operations = useStepOperations(flow, options, dispatch);
  const currentStep = currentStepOf(flow);

  /** Props for the `EndRentalStepFactory` of a step. */
  const stepProps = (step: EndRentalStepConfig) => ({
    step,
    state: stepStateOf(flow, step.id),
    isCurrentStep: step.id === currentStep?.id,
    isInFront,
    locationContinued: flow.locationContinued,
    newCheckListConfig: flow.config?.newConfigKayak,
    items: flow.items,
    setItems: operations.setItems,
    onStepComplete: operations.handleStepComplete,
    onStepExpand: operations.handleStepExpand,
    onStepError: operations.handleStepError,
    onStepRetry: operations.handleStepRetry,
    onLockReached: operations.handleLockReached,
    onCameraClick: options.onCameraClick && operations.openCamera,
  });
  const announcements = flow.config?.steps.flatMap(step => stepAnnouncements(stepProps(step), t));
  useAnnounced(announcements ?? []);

  /** For the `StepBar` under the list. */
  const barContent = barContentOf(flow, options, operations);
  return { ...operations, flow, stepProps, barContent };
}

function barContentOf(
  flow: StepFlowState,
  options: StepFlowOptions,
  operations: StepOperations,
): StepBarContent {
  const { config, failure } = flow;
  const currentStep = currentStepOf(flow);

  if (failure) {
    const { stepId, kind } = failure;
    const canContinue = canSkipLocationCheck(flow, failure);
    const isLocationError = kind.startsWith('location');
    return {
      shows: 'failure',
      actions: {
        onRetry() {
          options.onRetry?.(stepId);
          operations.handleStepRetry(stepId);
        },
        onContinue: canContinue ? () => operations.continueDespiteLocation(stepId) : undefined,
        onCancel: isLocationError ? undefined : options.onCancel,
      },
    };
  }
  if (config?.newConfigKayak && currentStep) {
    return {
      shows: 'step',
      step: currentStep,
      // The lock reports when the step is done. Riders who could go on earlier might leave the lock open.
      isBusy: currentStep.props?.autoCompleted === true,
      onDone: () => operations.onNextStep(currentStep),
    };
  }
  return { shows: 'progress', config, state: progressOf(flow) };
}
