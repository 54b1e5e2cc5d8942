import type { GestureRoot as Root } from './GestureRoot.types';

/** In a browser gestures need no root, and their library is too large to load at the start. */
export const GestureRoot: Root = ({ children }) => children;
