import { StatusBar } from 'expo-status-bar';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, KeyboardAvoidingView, Modal, Pressable, StyleSheet } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { Icon, nativeDriver, Row } from '@/theme';

import { SupportChat } from './SupportChat';

type ChatWebViewProps = {
  chatOpen?: boolean;
  /** A round button in the corner that opens the chat, too. */
  showIcon?: boolean;
  /** The chat is away, whoever closed it. */
  onClose?: () => void;
};

/** Support's chat, on a sheet over the screen. */
export function ChatWebView({ chatOpen = true, showIcon = true, onClose }: ChatWebViewProps) {
  const { t } = useAppTranslation();
  const [followed, setFollowed] = useState(chatOpen);
  const [isOpen, setOpen] = useState(chatOpen);
  const [isVisible, setVisible] = useState(chatOpen);
  const [slide] = useState(() => new Animated.Value(0));

  if (chatOpen !== followed) {
    setFollowed(chatOpen);
    setOpen(chatOpen);
  }
  if (isOpen && !isVisible) setVisible(true);

  const handleClosed = useEffectEvent(() => {
    setVisible(false);
    onClose?.();
  });

  useEffect(() => {
    const target = isOpen ? { toValue: 1, duration: 300 } : { toValue: 0, duration: 250 };
    const animation = Animated.timing(slide, { ...target, ...nativeDriver });
    // Opened again while it closes, the sheet stays.
    animation.start(({ finished }) => finished && !isOpen && handleClosed());
    return () => animation.stop();
  }, [isOpen, slide]);

  const close = () => setOpen(false);
  const translateY = slide.interpolate({ inputRange: [0, 1], outputRange: [300, 0] });

  return (
    <>
      {showIcon && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('contactsupport')}
          onPress={() => setOpen(true)}
          style={({ pressed }) => [styles.icon, pressed && styles.pressed]}
        >
          <Icon name="chatbubble-ellipses" size={28} color="white" />
        </Pressable>
      )}
      <Modal
        visible={isVisible}
        transparent
        statusBarTranslucent
        navigationBarTranslucent
        onRequestClose={close}
      >
        <StatusBar style="dark" />
        <Animated.View style={[styles.backdrop, { opacity: slide }]} />
        <KeyboardAvoidingView behavior="padding" style={styles.screen}>
          <Animated.View style={[styles.sheet, { opacity: slide, transform: [{ translateY }] }]}>
            <Row justifyContent="flex-end" paddingHorizontal={6}>
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={t('close')}
                onPress={close}
                style={({ pressed }) => [styles.close, pressed && styles.pressed]}
              >
                <Icon name="close" />
              </Pressable>
            </Row>
            <SupportChat onEnd={close} />
          </Animated.View>
        </KeyboardAvoidingView>
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({
  icon: {
    position: 'absolute',
    right: 20,
    bottom: 20,
    width: 60,
    height: 60,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00B7BE',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)',
  },
  pressed: { opacity: 0.7 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  screen: { flex: 1, justifyContent: 'flex-end' },
  sheet: {
    height: '85%',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: 'white',
    overflow: 'hidden',
  },
  close: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
