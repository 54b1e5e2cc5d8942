export { EndRentalStepFactory } from './EndRentalStepFactory';
export { RentalDetailsLayout } from './RentalDetailsLayout';
export type { StepVoucher, UnlockMutation } from './stepFactory.types';
export { stateOf, type EndRentalStepState, type StepFlowState } from './stepFlow';
export { useStepFlow, type StepFlowOptions } from './useStepFlow';
