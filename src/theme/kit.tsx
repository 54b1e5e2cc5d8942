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

import { splitStyle } from './splitStyle';
import { resolveColor, type BoxProps, type Color, type LetterProps } from './styleProps';
import { useTheme } from './ThemeProvider';

type BoxOf<Props> = BoxProps & Omit<Props, keyof BoxProps>;
type LettersOf<Props> = BoxProps & LetterProps & Omit<Props, keyof BoxProps | keyof LetterProps>;

export type StackProps = BoxOf<ComponentProps<typeof View>>;

export function Column(props: StackProps) {
  const { style, rest } = splitStyle('box', props, useTheme());
  return <View {...rest} style={[style, props.style]} />;
}

export function Row(props: StackProps) {
  return <Column flexDirection="row" {...props} />;
}

export type TextProps = LettersOf<ComponentPropsWithRef<typeof NativeText>>;

export function Text(props: TextProps) {
  const { style, rest } = splitStyle('text', props, useTheme());
  return <NativeText {...ACCESSIBILITY_CONFIG} {...rest} style={[style, props.style]} />;
}

export type ButtonProps = Omit<LettersOf<Omit<PressableProps, 'children' | 'style'>>, 'look'> & {
  /** A text is drawn as the button's label. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Teal with a white label, unless told otherwise. */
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
  const letters = { color, fontSize, fontFamily, fontWeight, fontStyle };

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
            {...letters}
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

export type InputProps = LettersOf<ComponentPropsWithRef<typeof TextInput>>;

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

const inputLook: BoxProps & LetterProps = {
  // Browsers would keep twenty letters free, and push what stands beside the field out of its row.
  minWidth: 0,
  minHeight: '$true',
  paddingHorizontal: '$3',
  paddingVertical: '$2',
  backgroundColor: '$background',
  borderColor: '$borderColor',
  borderWidth: 1,
  borderRadius: '$true',
  // A line height of its own pushes the typed text out of the middle on iPhones.
  lineHeight: undefined,
};

type IconProps = Omit<ComponentProps<typeof Ionicons>, 'color' | 'size'> & {
  color?: Color;
  size?: number;
};

/** Decoration unless it has a label: screen readers skip it. */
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
