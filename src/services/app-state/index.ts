export { afterOtherPrompts } from './afterOtherPrompts';
export { onReturnToApp } from './onReturnToApp';
