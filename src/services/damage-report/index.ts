export { RentalFlowProvider, useRentalFlow } from './RentalFlowProvider';
