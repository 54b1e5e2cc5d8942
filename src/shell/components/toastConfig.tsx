import type { ComponentProps, ReactNode } from 'react';
import { Dimensions, Pressable, StyleSheet } from 'react-native';
import type { ToastConfigParams } from 'react-native-toast-message';

import { Column, Icon, Text, type Color } from '@/theme';
import { brand } from '@/theme/brand';

import { AlertBubbleIcon } from './AlertBubbleIcon';

export type ToastType = 'error' | 'success' | 'info' | 'warning' | 'delete';

type Look = {
  background: Color;
  border: Color;
  text: Color;
  icon: ComponentProps<typeof Icon>['name'] | 'alert-bubble';
  /** Default: the text's colour. */
  iconColor?: Color;
};

const redLook = { background: brand.paleRed, border: brand.lightRed, text: brand.darkRed };

const looks: Record<ToastType, Look> = {
  error: { ...redLook, icon: 'warning' },
  success: {
    background: brand.green,
    border: brand.green,
    text: 'white',
    icon: 'checkmark-circle',
    iconColor: brand.darkGreen,
  },
  info: {
    background: brand.paleBlue,
    border: brand.lightBlue,
    text: brand.darkBlue,
    icon: 'information-circle',
  },
  warning: {
    background: brand.paleAmber,
    border: brand.lightAmber,
    text: brand.darkAmber,
    icon: 'warning',
  },
  delete: { ...redLook, icon: 'alert-bubble' },
};

const MAX_LINES = 10;
const width = toastWidth(Dimensions.get('window').width);

export function toastWidth(windowWidth: number) {
  return windowWidth >= 768 ? Math.min(windowWidth / 2, 400) : windowWidth * 0.92;
}

type ToastContentProps = Pick<
  ToastConfigParams<unknown>,
  'isVisible' | 'text1' | 'text2' | 'onPress' | 'hide'
> & { type: ToastType };

export function ToastContent({ type, isVisible, text1, text2, onPress, hide }: ToastContentProps) {
  const { background, border, text, icon, iconColor = text } = looks[type];
  // react-native-toast-message also renders its toast before the first one is shown.
  if (!text1 && !text2) return null;

  return (
    <Pressable
      accessibilityRole="alert"
      aria-hidden={!isVisible}
      onPress={() => {
        onPress();
        hide();
      }}
      style={[styles.card, { backgroundColor: background, borderColor: border }]}
    >
      {icon === 'alert-bubble' ? (
        <AlertBubbleIcon color={iconColor} size={20} />
      ) : (
        <Icon name={icon} color={iconColor} size={20} />
      )}
      <Column flex={1}>
        {!!text1 && (
          <Text color={text} fontWeight={700} fontSize={12} numberOfLines={MAX_LINES}>
            {text1}
          </Text>
        )}
        {!!text2 && (
          <Text color={text} fontWeight={500} fontSize={11} opacity={0.9} numberOfLines={MAX_LINES}>
            {text2}
          </Text>
        )}
      </Column>
      <Icon name="close" color={text} size={16} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width,
    // `width` is read only once, and the phone may have been folded since.
    maxWidth: '92%',
    minHeight: 52,
    paddingVertical: 20,
    paddingHorizontal: 18,
    borderWidth: 2,
    borderRadius: 12,
    boxShadow: '0 4px 6px rgba(0, 0, 0, 0.15)',
    zIndex: 9999,
  },
});

type ToastRenderer = (params: ToastConfigParams<unknown>) => ReactNode;

export const toastConfig: Record<ToastType, ToastRenderer> = {
  error: params => <ToastContent {...params} type="error" />,
  success: params => <ToastContent {...params} type="success" />,
  info: params => <ToastContent {...params} type="info" />,
  warning: params => <ToastContent {...params} type="warning" />,
  delete: params => <ToastContent {...params} type="delete" />,
};
