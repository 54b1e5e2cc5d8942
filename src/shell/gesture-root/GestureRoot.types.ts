import type { ReactNode } from 'react';

/** Lets the gestures of everything within it work. */
export type GestureRoot = (props: { children: ReactNode }) => ReactNode;
