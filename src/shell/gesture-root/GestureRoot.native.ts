import { GestureHandlerRootView } from 'react-native-gesture-handler';

import type { GestureRoot as Root } from './GestureRoot.types';

export const GestureRoot: Root = GestureHandlerRootView;
