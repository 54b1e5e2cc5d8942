import type { Text } from 'react-native';

/** Moves the focus of the screen reader to this text. */
export type FocusScreenReader = (text: Text) => void;
