export { afterOtherPrompts, isPromptOpen } from './afterOtherPrompts';
export { onReturnToApp } from './onReturnToApp';
export { onScreensClosed, reportClosedScreens } from './onScreensClosed';
