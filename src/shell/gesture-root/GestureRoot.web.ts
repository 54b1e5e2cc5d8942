import type { GestureRoot as Root } from './GestureRoot.types';

/** In browsers, gestures work without a root, and the large library need not load at the start. */
export const GestureRoot: Root = ({ children }) => children;
