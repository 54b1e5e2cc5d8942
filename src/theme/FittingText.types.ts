import type { ComponentType } from 'react';
import type { TextProps } from 'react-native';

/** A `Text` that honours `adjustsFontSizeToFit`: its letters shrink until all of them fit. */
export type FittingTextType = ComponentType<TextProps>;
