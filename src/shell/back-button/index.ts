export { BackButtonProvider, useBackButton } from './BackButtonProvider';
export { BelowBackButton } from './BelowBackButton';
export { UniversalBackButton } from './UniversalBackButton';
export { useDisableGestures } from './useDisableGestures';
export { useShownBackButton } from './useShownBackButton';
