import type { GestureRoot as Root } from './GestureRoot.types';

/** Browsers need no gesture root. Without one, the large gesture library can load later. */
export const GestureRoot: Root = ({ children }) => children;
