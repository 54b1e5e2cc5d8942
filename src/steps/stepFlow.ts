import type {
  EndRentalConfig,
  EndRentalStepConfig,
  StepId,
  StepItemIcon,
  StepProgress,
} from '@/catalogue/endRental.types';

/** How far a rider is in a list of steps. */
export type StepFlowState = {
  /** Always set today: screens load the rental before they show its steps. */
  config?: EndRentalConfig;
  steps: Partial<Record<StepId, EndRentalStepState>>;
  /** The ticked items of all steps' checklists. */
  items: TickedItems;
  /** The failed step that the bar under the list offers to retry. */
  failure?: StepFailure;
  /** The rider continued after a failed location check. */
  locationContinued: boolean;
};

export type EndRentalStepState = {
  completed: boolean;
  expanded: boolean;
  /** The step cannot be done yet. */
  disabled: boolean;
  error: boolean;
  errorMessage: string;
  errorKind?: StepErrorKind;
  /** How often the step has failed since the `start` action, or since the place was last refused exactly. */
  failures: number;
  /** The phone has done its part, such as reaching the lock. The rider does the rest. */
  awaitsRider: boolean;
  /** 1 at first. Goes up when the step's own work, such as a lock command, has to start again. */
  attempt: number;
};

export type StepErrorKind =
  /**
   * The type of the failed step: either its lock did not answer or open, or the rider is not at a return
   * location.
   */
  | EndRentalStepConfig['componentType']
  /** Bluetooth was refused, or a ring lock got no keys or no command, or stayed open. */
  | 'bluethooth'
  /** The rider has not allowed the app to read the exact position. */
  | 'location refused'
  /** The location check failed: no position, only a rough one, or no answer from the server. */
  | 'location unknown';

export type StepFailure = { stepId: StepId; kind: StepErrorKind };

export type TickedItems = Partial<Record<StepItemIcon, boolean>>;

export const initialStepState: EndRentalStepState = {
  completed: false,
  expanded: false,
  disabled: true,
  error: false,
  errorMessage: '',
  failures: 0,
  awaitsRider: false,
  attempt: 0,
};

export function stepStateOf(flow: StepFlowState, stepId: StepId) {
  return flow.steps[stepId] ?? initialStepState;
}

/** The id of the current step: the first that is not done, or that stays current even when done. */
export function progressOf(flow: StepFlowState): StepProgress {
  const isCurrent = ({ id, triggerNextStep }: EndRentalStepConfig) =>
    triggerNextStep === false || !stepStateOf(flow, id).completed;
  return flow.config?.steps.find(isCurrent)?.id ?? 'completed';
}

/** The current step, or the last one once all are done. */
export function currentStepOf(flow: StepFlowState) {
  const steps = flow.config?.steps;
  const progress = progressOf(flow);
  return steps?.find(({ id }) => id === progress) ?? steps?.at(-1);
}

export const areAllStepsDone = (flow: StepFlowState) =>
  flow.config?.steps.every(({ id }) => stepStateOf(flow, id).completed) ?? false;

/**
 * Whether the rider may continue after a failed location check. A check that fails even after "Retry"
 * may never work, and must not keep the rental running.
 */
export function canSkipLocationCheck(flow: StepFlowState, { stepId, kind }: StepFailure) {
  if (kind === 'location unknown') return stepStateOf(flow, stepId).failures > 1;
  return kind === 'location' && !currentStepOf(flow)?.locationRequired;
}

/** Whether the failed step's lock might never answer. The return can then go on without it. */
export function isLockUnreachable(flow: StepFlowState) {
  const { stepId, kind } = flow.failure ?? {};
  const step = flow.config?.steps.find(({ id }) => id === stepId);
  if (!step?.lock) return false;
  if (kind !== 'bluethooth') return true;
  // After a Bluetooth error, only a ring lock may be skipped: a locker may hold the rider's things.
  const { attempt, awaitsRider } = stepStateOf(flow, step.id);
  const hasRetried = attempt > 1;
  return step.lock.does === 'close ring' && hasRetried && !awaitsRider;
}
