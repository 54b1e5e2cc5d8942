import type { EndRentalConfig, EndRentalStepConfig, StepId } from '@/catalogue/endRental.types';

import {
  type EndRentalStepState,
  initialStepState,
  type StepErrorKind,
  type StepFlowState,
  stepStateOf,
  type TickedItems,
} from './stepFlow';

export type StepFlowAction =
  | { type: 'start'; config?: EndRentalConfig }
  | { type: 'complete'; stepId: StepId; completed: boolean }
  | { type: 'expand'; stepId: StepId; expanded: boolean }
  | { type: 'fail'; stepId: StepId; message: string; kind: StepErrorKind }
  | { type: 'clear error'; stepId: StepId }
  | { type: 'await rider'; stepId: StepId }
  | { type: 'retry'; stepId: StepId }
  | { type: 'continue despite location'; stepId: StepId }
  | { type: 'tick'; change: (items: TickedItems) => TickedItems };

export function startStepFlow(config?: EndRentalConfig) {
  const emptyFlow = { steps: {}, items: {}, locationContinued: false };
  return stepFlowReducer(emptyFlow, { type: 'start', config });
}

export function stepFlowReducer(flow: StepFlowState, action: StepFlowAction): StepFlowState {
  // Any action may complete or undo a checklist, and so enable or disable later steps.
  return updateEnabledSteps(updateDoneSteps(applyAction(flow, action)));
}

function applyAction(flow: StepFlowState, action: StepFlowAction): StepFlowState {
  switch (action.type) {
    case 'start':
      return startList(flow, action.config);
    case 'complete':
      return action.completed ? completeStep(flow, action.stepId) : undoStep(flow, action.stepId);
    case 'expand':
      return updateStep(flow, action.stepId, { expanded: action.expanded });
    case 'fail':
      return failStep(flow, action);
    case 'clear error':
      return clearError(flow, action.stepId);
    case 'await rider':
      return updateStep(clearError(flow, action.stepId), action.stepId, { awaitsRider: true });
    case 'retry':
      return retryStep(flow, action.stepId);
    case 'continue despite location':
      // The card keeps its error, which may tell the rider about an extra fee.
      return {
        ...updateStep(flow, action.stepId, { completed: true, expanded: false }),
        failure: undefined,
        locationContinued: true,
      };
    case 'tick':
      return { ...flow, items: action.change(flow.items) };
  }
}

function startList(flow: StepFlowState, config?: EndRentalConfig): StepFlowState {
  const steps: StepFlowState['steps'] = {};
  config?.steps.forEach((step, index) => {
    const { id, lock, preCompleted, alreadyDone, notExpanded, dependsOn } = step;
    const before = stepStateOf(flow, id);
    // A locker that was opened must not open again: the rider may have closed it since.
    const wasOpened = lock?.does === 'open' && before.completed;
    const completed = Boolean(preCompleted || alreadyDone || wasOpened);
    steps[id] = {
      ...initialStepState,
      completed,
      expanded: index === 0 && !completed && !notExpanded,
      // A later step without `dependsOn` stays disabled, because `updateEnabledSteps` skips it.
      disabled: !completed && (index > 0 || Boolean(dependsOn?.length)),
      attempt: before.attempt + 1,
    };
  });
  return { ...flow, config, steps, failure: undefined, locationContinued: false };
}

function completeStep(flow: StepFlowState, stepId: StepId) {
  return updateStep(clearError(flow, stepId), stepId, { completed: true, expanded: false });
}

/** Marks a step, and all that depend on it, as not done. */
function undoStep(flow: StepFlowState, stepId: StepId) {
  const steps = flow.config?.steps ?? [];
  const step = steps.find(({ id }) => id === stepId);
  if (step?.preCompleted) return flow;

  const unticked = step?.props?.checkboxes?.map(({ id }) => [id, false]) ?? [];
  let next: StepFlowState = {
    ...flow,
    items: { ...flow.items, ...Object.fromEntries(unticked) },
  };
  next = updateStep(next, stepId, { completed: false, expanded: true, awaitsRider: false });
  for (const dependent of findAllDependentSteps(steps, stepId)) {
    next = updateStep(next, dependent, { completed: false, expanded: false });
  }
  return next;
}

/** The steps that need the given one, directly or through others. */
export function findAllDependentSteps(steps: readonly EndRentalStepConfig[], stepId: StepId) {
  const found = new Set<StepId>([stepId]);
  for (const needed of found) {
    for (const { id, dependsOn } of steps) if (dependsOn?.includes(needed)) found.add(id);
  }
  found.delete(stepId);
  return [...found];
}

/** Ignores errors of a step that is done: a lock that has closed stays closed, whatever fails later. */
function failStep(
  flow: StepFlowState,
  { stepId, message, kind }: Extract<StepFlowAction, { type: 'fail' }>,
): StepFlowState {
  const { completed, failures } = stepStateOf(flow, stepId);
  if (completed) return flow;
  return {
    ...updateStep(flow, stepId, {
      error: true,
      errorMessage: message,
      errorKind: kind,
      // An exact refusal shows that the location check works: it must then fail twice to be skipped.
      failures: kind === 'location' ? 0 : failures + 1,
    }),
    failure: { stepId, kind },
  };
}

function clearError(flow: StepFlowState, stepId: StepId): StepFlowState {
  return {
    ...updateStep(flow, stepId, { error: false, errorMessage: '', errorKind: undefined }),
    failure: flow.failure?.stepId === stepId ? undefined : flow.failure,
  };
}

/** Starts a step again. Later steps stay done, unlike in `undoStep`. */
function retryStep(flow: StepFlowState, stepId: StepId): StepFlowState {
  const { attempt } = stepStateOf(flow, stepId);
  const restarted = { completed: false, attempt: attempt + 1, awaitsRider: false };
  return { ...updateStep(clearError(flow, stepId), stepId, restarted), locationContinued: false };
}

/** Marks checklists as done while all their items are ticked. */
function updateDoneSteps(flow: StepFlowState) {
  let next = flow;
  for (const step of flow.config?.steps ?? []) {
    const completed = isStepDone(next, step);
    if (completed !== stepStateOf(next, step.id).completed) {
      next = updateStep(next, step.id, { completed, expanded: !completed });
    }
  }
  return next;
}

function isStepDone(
  flow: StepFlowState,
  { id, preCompleted, componentType, props }: EndRentalStepConfig,
) {
  if (preCompleted) return true;
  const checkboxes = componentType === 'checkbox' ? props?.checkboxes : undefined;
  return checkboxes?.length
    ? checkboxes.every(box => flow.items[box.id])
    : stepStateOf(flow, id).completed;
}

/** A step can be done as soon as all steps that it depends on are done. */
function updateEnabledSteps(flow: StepFlowState) {
  let next = flow;
  for (const { id, dependsOn, preCompleted, preExpanded } of flow.config?.steps ?? []) {
    if (!dependsOn?.length) continue;
    const { disabled, completed } = stepStateOf(next, id);
    const isBlocked =
      !preCompleted && !dependsOn.every(other => stepStateOf(next, other).completed);
    if (isBlocked !== disabled) {
      next = updateStep(next, id, { disabled: isBlocked, awaitsRider: false });
    }
    const isEnabledNow = disabled && !isBlocked;
    if (isEnabledNow && preExpanded && !completed) next = expandAlone(next, id, dependsOn);
  }
  return next;
}

/** Opens the step's card and closes the cards of the steps that are enabled at the same time. */
function expandAlone(flow: StepFlowState, stepId: StepId, dependsOn: StepId[]) {
  let next = updateStep(flow, stepId, { expanded: true });
  for (const other of flow.config?.steps ?? []) {
    const isAtSameTime = other.id !== stepId && other.dependsOn?.join() === dependsOn.join();
    if (isAtSameTime) next = updateStep(next, other.id, { expanded: false });
  }
  return next;
}

function updateStep(
  flow: StepFlowState,
  stepId: StepId,
  changes: Partial<EndRentalStepState>,
): StepFlowState {
  return {
    ...flow,
    steps: { ...flow.steps, [stepId]: { ...stepStateOf(flow, stepId), ...changes } },
  };
}
