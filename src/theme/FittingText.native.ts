import { Text } from 'react-native';

import type { FittingTextType } from './FittingText.types';

export const FittingText: FittingTextType = Text;
