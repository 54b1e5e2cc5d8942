export { NotchedStepCard } from './cards/NotchedStepCard';
export { RentalStep } from './cards/RentalStep';
export { EndRentalStepFactory } from './EndRentalStepFactory';
export { ArrowButton } from './frame/ArrowButton';
export { BottomHeader } from './frame/BottomHeader';
export { RetryBar } from './frame/RetryBar';
export { SlideNavigator } from './frame/SlideNavigator';
export { StepBar } from './frame/StepBar';
export { SupportBanner } from './frame/SupportBanner';
export { getEndRentalCoords } from './location/endRentalLocationCheck';
export { RentalDetailsLayout } from './RentalDetailsLayout';
export type { UnlockMutation } from './stepFactory.types';
export {
  currentStepOf,
  type EndRentalStepState,
  isLockUnreachable,
  type StepFlowState,
  stepStateOf,
} from './stepFlow';
export { useStepFlow } from './useStepFlow';
export { StepsWithSupport } from './StepsWithSupport';
