import type { ReactNode } from 'react';

/** Everything that uses react-native-gesture-handler must be inside it. */
export type GestureRoot = (props: { children: ReactNode }) => ReactNode;
