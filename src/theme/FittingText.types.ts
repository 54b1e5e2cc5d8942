import type { ComponentType } from 'react';
import type { TextProps } from 'react-native';

/** A text with `adjustsFontSizeToFit`: smaller letters in place of missing ones. */
export type FittingTextType = ComponentType<TextProps>;
