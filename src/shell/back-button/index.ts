export { BackButtonProvider, useBackButton } from './BackButtonProvider';
export { UniversalBackButton } from './UniversalBackButton';
export { useDisableGestures } from './useDisableGestures';
