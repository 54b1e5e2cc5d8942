import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps, ComponentPropsWithRef, ReactNode } from 'react';
import {
  ActivityIndicator,
  Pressable,
  Text as NativeText,
  TextInput,
  View,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { ACCESSIBILITY_CONFIG } from '@/theme/textScaling';

import { FittingText } from './FittingText';
import { splitStyle } from './splitStyle';
import { resolveColor, type BoxProps, type Color, type TextStyleProps } from './styleProps';
import { useTheme } from './ThemeProvider';

type WithBoxProps<Props> = BoxProps & Omit<Props, keyof BoxProps>;
type WithTextStyleProps<Props> = BoxProps &
  TextStyleProps &
  Omit<Props, keyof BoxProps | keyof TextStyleProps>;

export type StackProps = WithBoxProps<ComponentProps<typeof View>>;

export function Column(props: StackProps) {
  const { style, rest } = splitStyle('box', props, useTheme());
  return <View {...rest} style={[style, props.style]} />;
}

export function Row(props: StackProps) {
  return <Column flexDirection="row" {...props} />;
}

export type TextProps = WithTextStyleProps<ComponentPropsWithRef<typeof NativeText>>;

export function Text(props: TextProps) {
  const { style, rest } = splitStyle('text', props, useTheme());
  const TextComponent = props.adjustsFontSizeToFit ? FittingText : NativeText;
  return <TextComponent {...ACCESSIBILITY_CONFIG} {...rest} style={[style, props.style]} />;
}

export type ButtonProps = Omit<
  WithTextStyleProps<Omit<PressableProps, 'children' | 'style'>>,
  'look'
> & {
  /** A string becomes the button's label; anything else is drawn as it is. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A teal button with a white label; style props override that look. */
export function Button({
  children,
  color,
  fontSize,
  fontFamily,
  fontWeight = 600,
  fontStyle,
  style: ownStyle,
  ...props
}: ButtonProps) {
  const theme = useTheme('Button');
  const { style, rest } = splitStyle('box', { ...buttonLook, ...props }, theme);
  const labelProps = { color, fontSize, fontFamily, fontWeight, fontStyle };

  return (
    <Pressable
      accessibilityRole="button"
      {...rest}
      style={({ pressed }) => [
        style,
        pressed && { opacity: 0.8 },
        props.disabled && { opacity: 0.5 },
        ownStyle,
      ]}
    >
      {({ pressed }) =>
        typeof children === 'string' ? (
          <Text
            textAlign="center"
            {...labelProps}
            style={!color && { color: pressed ? theme.colorPress : theme.color }}
          >
            {children}
          </Text>
        ) : (
          children
        )
      }
    </Pressable>
  );
}

const buttonLook: BoxProps = {
  minHeight: '$true',
  paddingHorizontal: '$true',
  paddingVertical: '$2',
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: '$background',
  borderColor: '$borderColor',
  borderWidth: 1,
  borderRadius: '$true',
};

export type InputProps = WithTextStyleProps<ComponentPropsWithRef<typeof TextInput>>;

export function Input(props: InputProps) {
  const theme = useTheme('Input');
  const { style, rest } = splitStyle('text', { ...inputLook, ...props }, theme);
  return (
    <TextInput
      {...ACCESSIBILITY_CONFIG}
      placeholderTextColor={theme.placeholderColor}
      {...rest}
      style={[style, props.style]}
    />
  );
}

const inputLook: BoxProps & TextStyleProps = {
  // Browsers make a field at least 20 letters wide, which would push its neighbours out of the row.
  minWidth: 0,
  minHeight: '$true',
  paddingHorizontal: '$3',
  paddingVertical: '$2',
  backgroundColor: '$background',
  borderColor: '$borderColor',
  borderWidth: 1,
  borderRadius: '$true',
  // With a line height, iPhones no longer centre the typed text vertically.
  lineHeight: undefined,
};

type IconProps = Omit<ComponentProps<typeof Ionicons>, 'color' | 'size'> & {
  color?: Color;
  size?: number;
};

/** Screen readers skip an icon that has no `accessibilityLabel`. */
export function Icon({ color = '$color', size = 24, ...props }: IconProps) {
  const theme = useTheme();
  return (
    <Ionicons
      aria-hidden={!props.accessibilityLabel}
      {...props}
      color={resolveColor(color, theme)}
      size={size}
    />
  );
}

type SpinnerProps = { color?: Color; size?: 'small' | 'large'; accessibilityLabel?: string };

export function Spinner({ color = '$color', ...props }: SpinnerProps) {
  const theme = useTheme();
  return <ActivityIndicator {...props} color={resolveColor(color, theme)} />;
}
