export { Analytics } from './Analytics';
export type { Events, IssueFlowPrefix } from './events';
export { failureDetails, failureText } from './failureDetails';
