import { useQueryClient } from '@tanstack/react-query';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChatWebView } from '@/account/support-chat/ChatWebView';
import { useProcedures } from '@/services/procedures';
import { useNavigateWhenDone } from '@/shell/useNavigateWhenDone';

import { DetectInactivity } from './kit/DetectInactivity';
import { UniversalHelpButton } from './kit/UniversalHelpButton';

const INACTIVE_AFTER_SECONDS = 20;

type StepsWithSupportProps = {
  onChatOpen?: () => void;
  /** Hides the button only: an open chat stays, since the rider may be typing. */
  hidesHelpButton?: boolean;
  /** Given once the steps are over. Called as soon as no chat is open. */
  openNextScreen?: () => void;
  /** Renders the steps. `onSupportPress` is given while the bar should offer the chat. */
  children: (onSupportPress: (() => void) | undefined) => ReactNode;
};

/** A list of steps with a help button. Riders who stop touching the screen are offered the support chat. */
export function StepsWithSupport({
  onChatOpen,
  hidesHelpButton = false,
  openNextScreen,
  children,
}: StepsWithSupportProps) {
  const procedures = useProcedures();
  const cache = useQueryClient();
  const [chat, setChat] = useState<'offered' | 'open'>();
  useNavigateWhenDone(openNextScreen !== undefined && chat !== 'open', () => openNextScreen?.());

  function openChat() {
    onChatOpen?.();
    setChat('open');
  }

  function closeChat() {
    // Support may have ended the rental.
    if (chat === 'open') void cache.invalidateQueries(procedures.rental.pathFilter());
    setChat(undefined);
  }

  return (
    <DetectInactivity
      timeoutSeconds={INACTIVE_AFTER_SECONDS}
      onInactivityDetected={() => setChat(current => current ?? 'offered')}
    >
      {!openNextScreen && children(chat === 'offered' ? openChat : undefined)}
      {!hidesHelpButton && (
        <View style={styles.help}>
          <UniversalHelpButton onClick={openChat} />
        </View>
      )}
      <ChatWebView chatOpen={chat === 'open'} showIcon={false} onClose={closeChat} />
    </DetectInactivity>
  );
}

const styles = StyleSheet.create({
  help: { position: 'absolute', top: '0.1%', right: '10%', width: 72 },
});
