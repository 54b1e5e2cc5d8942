export { config, config as default } from './config';
export { FittingText } from './FittingText';
export {
  Button,
  Column,
  Icon,
  Input,
  Row,
  Spinner,
  Text,
  type ButtonProps,
  type InputProps,
  type StackProps,
  type TextProps,
} from './kit';
export { matchMedia, useMedia } from './media';
export type { Color } from './styleProps';
export { ThemeProvider } from './ThemeProvider';
export { nativeDriver } from './nativeDriver';
export { startLoop, useLoop } from './useLoop';
