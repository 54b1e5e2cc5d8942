import type { Text } from 'react-native';

/** Lets a screen reader go on reading at this text. */
export type MoveReader = (text: Text) => void;
