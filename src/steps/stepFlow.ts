import type {
  EndRentalConfig,
  EndRentalStepConfig,
  StepIcon,
  StepId,
  StepProgress,
} from '@/catalogue/endRental.types';

export type EndRentalStepState = {
  completed: boolean;
  /** The card is open. */
  expanded: boolean;
  /** The step cannot be done yet. */
  disabled: boolean;
  error: boolean;
  errorMessage: string;
  errorKind?: StepErrorKind;
  /** How often the step has failed since the list began. */
  failures: number;
  /** The lock was reached, or has closed: what follows is up to the rider. */
  awaitsRider: boolean;
  /** Grows whenever the step's own work, such as a lock command, is to start afresh. */
  attempt: number;
};

export type StepErrorKind =
  | EndRentalStepConfig['componentType']
  | 'bluethooth'
  /** The phone may not tell where the rider is. */
  | 'location refused'
  /** Nobody could tell whether this is a place to return. */
  | 'location unknown';

export type Ticks = Partial<Record<StepIcon, boolean>>;

/** How far a rider is in a list of steps. */
export type StepFlowState = {
  /** Missing until the hardware is known. */
  config?: EndRentalConfig;
  steps: Partial<Record<StepId, EndRentalStepState>>;
  /** The ticked things of checklists. */
  items: Ticks;
  /** The failed step that the error bar speaks of. */
  failure?: { stepId: StepId; kind: StepErrorKind };
  /** The rider went on although their location was refused. */
  locationContinued: boolean;
};

export type StepFlowAction =
  | { type: 'start'; config?: EndRentalConfig }
  | { type: 'complete'; stepId: StepId; completed: boolean }
  | { type: 'expand'; stepId: StepId; expanded: boolean }
  | { type: 'fail'; stepId: StepId; message: string; kind: StepErrorKind }
  | { type: 'clear error'; stepId: StepId }
  | { type: 'await rider'; stepId: StepId }
  | { type: 'retry'; stepId: StepId }
  | { type: 'continue despite location'; stepId: StepId }
  | { type: 'tick'; change: (items: Ticks) => Ticks };

export const untouched: EndRentalStepState = {
  completed: false,
  expanded: false,
  disabled: true,
  error: false,
  errorMessage: '',
  failures: 0,
  awaitsRider: false,
  attempt: 0,
};

const nothingYet: StepFlowState = {
  steps: {},
  items: {},
  locationContinued: false,
};

export function startStepFlow(config?: EndRentalConfig) {
  return stepFlowReducer(nothingYet, { type: 'start', config });
}

export function stepFlowReducer(flow: StepFlowState, action: StepFlowAction): StepFlowState {
  return settle(change(flow, action));
}

function change(flow: StepFlowState, action: StepFlowAction): StepFlowState {
  switch (action.type) {
    case 'start':
      return start(flow, action.config);
    case 'complete':
      return action.completed ? complete(flow, action.stepId) : undo(flow, action.stepId);
    case 'expand':
      return edit(flow, action.stepId, { expanded: action.expanded });
    case 'fail':
      return fail(flow, action);
    case 'clear error':
      return clearError(flow, action.stepId);
    case 'await rider':
      return edit(clearError(flow, action.stepId), action.stepId, { awaitsRider: true });
    case 'retry':
      return retry(flow, action.stepId);
    case 'continue despite location':
      // The card keeps its error: it tells the rider about the extra fee.
      return {
        ...edit(flow, action.stepId, { completed: true, expanded: false }),
        failure: undefined,
        locationContinued: true,
      };
    case 'tick':
      return { ...flow, items: action.change(flow.items) };
  }
}

function start(flow: StepFlowState, config?: EndRentalConfig): StepFlowState {
  const steps: StepFlowState['steps'] = {};
  config?.steps.forEach((step, index) => {
    const { id, lock, preCompleted, alreadyDone, notExpanded, dependsOn } = step;
    const before = stateOf(flow, id);
    // The rider may have closed the locker since: it must not open again.
    const wasOpened = lock?.does === 'open' && before.completed;
    const completed = Boolean(preCompleted || alreadyDone || wasOpened);
    steps[id] = {
      ...untouched,
      completed,
      expanded: index === 0 && !completed && !notExpanded,
      disabled: !completed && (index > 0 || Boolean(dependsOn?.length)),
      attempt: before.attempt + 1,
    };
  });
  return {
    ...flow,
    config,
    steps,
    failure: undefined,
    locationContinued: false,
  };
}

function complete(flow: StepFlowState, stepId: StepId) {
  return edit(clearError(flow, stepId), stepId, { completed: true, expanded: false });
}

function undo(flow: StepFlowState, stepId: StepId) {
  const steps = flow.config?.steps ?? [];
  const step = steps.find(({ id }) => id === stepId);
  if (step?.preCompleted) return flow;

  const unticked = step?.props?.checkboxes?.map(({ id }) => [id, false]) ?? [];
  let next = edit({ ...flow, items: { ...flow.items, ...Object.fromEntries(unticked) } }, stepId, {
    completed: false,
    expanded: true,
    awaitsRider: false,
  });
  for (const dependent of findAllDependentSteps(steps, stepId)) {
    next = edit(next, dependent, { completed: false, expanded: false });
  }
  return next;
}

/** A step that is done stays done: a lock that has closed is closed, whatever fails afterwards. */
function fail(
  flow: StepFlowState,
  { stepId, message, kind }: Extract<StepFlowAction, { type: 'fail' }>,
): StepFlowState {
  const { completed, failures } = stateOf(flow, stepId);
  if (completed) return flow;
  return {
    ...edit(flow, stepId, {
      error: true,
      errorMessage: message,
      errorKind: kind,
      failures: failures + 1,
    }),
    failure: { stepId, kind },
  };
}

function clearError(flow: StepFlowState, stepId: StepId): StepFlowState {
  return {
    ...edit(flow, stepId, { error: false, errorMessage: '' }),
    failure: flow.failure?.stepId === stepId ? undefined : flow.failure,
  };
}

/** Later steps stay done when an earlier one is tried again. */
function retry(flow: StepFlowState, stepId: StepId): StepFlowState {
  const { attempt } = stateOf(flow, stepId);
  const afresh = { completed: false, attempt: attempt + 1, awaitsRider: false };
  return { ...edit(clearError(flow, stepId), stepId, afresh), locationContinued: false };
}

/** Draws the consequences of a change: what is done by its ticks, and what can be done now. */
function settle(flow: StepFlowState): StepFlowState {
  if (!flow.config) return flow;
  const { steps: configs } = flow.config;

  let next = flow;
  for (const config of configs) {
    const completed = isDone(next, config);
    if (completed !== stateOf(next, config.id).completed) {
      next = edit(next, config.id, { completed, expanded: !completed });
    }
  }

  for (const { id, dependsOn, preCompleted, preExpanded } of configs) {
    if (!dependsOn?.length) continue;
    const { disabled, completed } = stateOf(next, id);
    const isBlocked = !preCompleted && !dependsOn.every(other => stateOf(next, other).completed);
    if (isBlocked !== disabled) next = edit(next, id, { disabled: isBlocked, awaitsRider: false });
    if (disabled && !isBlocked && preExpanded && !completed) next = openAlone(next, id, dependsOn);
  }
  return next;
}

function isDone(
  flow: StepFlowState,
  { id, preCompleted, componentType, props }: EndRentalStepConfig,
) {
  if (preCompleted) return true;
  const checkboxes = componentType === 'checkbox' ? props?.checkboxes : undefined;
  return checkboxes?.length
    ? checkboxes.every(box => flow.items[box.id])
    : stateOf(flow, id).completed;
}

/** Opens a step and closes those that can be done at the same time. */
function openAlone(flow: StepFlowState, stepId: StepId, dependsOn: StepId[]) {
  let next = edit(flow, stepId, { expanded: true });
  for (const other of flow.config?.steps ?? []) {
    const isBeside = other.id !== stepId && other.dependsOn?.join() === dependsOn.join();
    if (isBeside) next = edit(next, other.id, { expanded: false });
  }
  return next;
}

/**
 * Whether the rider may leave a failed check of their location behind. One that fails even after
 * "Retry" may never work, and must not keep the rental running.
 */
export function mayGoOn(
  flow: StepFlowState,
  { stepId, kind }: NonNullable<StepFlowState['failure']>,
) {
  if (kind === 'location unknown') return stateOf(flow, stepId).failures > 1;
  return kind === 'location' && !currentStepOf(flow)?.locationRequired;
}

/** Whether the lock that has failed may never answer. One that waits for its rider has answered. */
export function isLockDead(flow: StepFlowState) {
  const { stepId, kind } = flow.failure ?? {};
  const failed = flow.config?.steps.find(({ id }) => id === stepId);
  if (!failed?.lock) return false;
  const { attempt, awaitsRider } = stateOf(flow, failed.id);
  // A locker may hold the rider's things: it waits until the phone has Bluetooth.
  const hasRetried = failed.lock.does === 'close ring' && attempt > 1 && !awaitsRider;
  return kind !== 'bluethooth' || hasRetried;
}

/** How far the rider is: at the first step that is not done. */
export function progressOf(flow: StepFlowState): StepProgress {
  const isOn = ({ id, triggerNextStep }: EndRentalStepConfig) =>
    triggerNextStep === false || !stateOf(flow, id).completed;
  return flow.config?.steps.find(isOn)?.id ?? 'completed';
}

/** The step that the rider works on, or worked on last. */
export function currentStepOf(flow: StepFlowState) {
  const steps = flow.config?.steps;
  const progress = progressOf(flow);
  return steps?.find(({ id }) => id === progress) ?? steps?.at(-1);
}

export const isAllDone = (flow: StepFlowState) =>
  flow.config?.steps.every(({ id }) => stateOf(flow, id).completed) ?? false;

/** The steps that need the given one, directly or through others. */
export function findAllDependentSteps(steps: readonly EndRentalStepConfig[], stepId: StepId) {
  const found = new Set<StepId>([stepId]);
  for (const needed of found) {
    for (const { id, dependsOn } of steps) if (dependsOn?.includes(needed)) found.add(id);
  }
  found.delete(stepId);
  return [...found];
}

export function stateOf(flow: StepFlowState, stepId: StepId) {
  return flow.steps[stepId] ?? untouched;
}

function edit(
  flow: StepFlowState,
  stepId: StepId,
  changes: Partial<EndRentalStepState>,
): StepFlowState {
  return { ...flow, steps: { ...flow.steps, [stepId]: { ...stateOf(flow, stepId), ...changes } } };
}
