export { afterOtherPrompts, isPromptOpen } from './afterOtherPrompts';
export { onReturnToApp } from './onReturnToApp';
