import { useFocusEffect } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { useCallback, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { CloseButton } from '@/shell/components/CloseButton';
import { SlidingSheet } from '@/shell/components/SlidingSheet';
import { Icon } from '@/theme';
import { brand } from '@/theme/brand';

import { SupportChat } from './SupportChat';

type ChatWebViewProps = {
  chatOpen?: boolean;
  /** Draws a round button in the corner, which opens the chat. */
  showIcon?: boolean;
  /** Called when the sheet has slid away, whether the rider or `chatOpen` closed it. */
  onClose?: () => void;
};

/** Support's chat, on a sheet over the screen. */
export function ChatWebView({ chatOpen = true, showIcon = true, onClose }: ChatWebViewProps) {
  const { t } = useAppTranslation();
  const [lastChatOpen, setLastChatOpen] = useState(chatOpen);
  const [isOpen, setOpen] = useState(chatOpen);
  const close = () => setOpen(false);
  // Close the chat when another screen opens, such as for a notification: the chat would cover it.
  useFocusEffect(useCallback(() => () => setOpen(false), []));

  // Follow `chatOpen` only when it changes: in between, the rider opens and closes the chat.
  if (chatOpen !== lastChatOpen) {
    setLastChatOpen(chatOpen);
    setOpen(chatOpen);
  }

  return (
    <>
      {showIcon && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('contactsupport')}
          onPress={() => setOpen(true)}
          style={({ pressed }) => [styles.openButton, pressed && styles.pressed]}
        >
          <Icon name="chatbubble-ellipses" size={28} color="white" />
        </Pressable>
      )}
      <SlidingSheet isOpen={isOpen} onRequestClose={close} onClosed={onClose} style={styles.sheet}>
        <StatusBar style="dark" />
        <CloseButton onPress={close} style={styles.close} />
        <SupportChat onEnd={close} />
      </SlidingSheet>
    </>
  );
}

const styles = StyleSheet.create({
  openButton: {
    position: 'absolute',
    right: 20,
    bottom: 20,
    width: 60,
    height: 60,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: brand.teal,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)',
  },
  pressed: { opacity: 0.7 },
  sheet: { height: '85%' },
  close: { alignSelf: 'flex-end', marginRight: 6 },
});
