export { BackButtonProvider, useBackButton } from './BackButtonProvider';
export { backButtonEnd, BelowBackButton } from './BelowBackButton';
export { RoundBackButton } from './RoundBackButton';
export { TopFade } from './TopFade';
export { UniversalBackButton } from './UniversalBackButton';
export { useBackAction } from './useBackAction';
export { useDisableGestures } from './useDisableGestures';
export { useShownBackButton } from './useShownBackButton';
