import type { Text } from 'react-native';

export type FocusScreenReader = (text: Text) => void;
