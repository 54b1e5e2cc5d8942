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
  /** Hides the steps, since there is nothing left to do. */
  isOver?: boolean;
  /** Opens the next screen. Called once the steps are over and no chat is open. */
  onOver?: () => void;
  /** Renders the steps. `onSupportPress` opens the chat, and is only given to riders who may need help. */
  children: (onSupportPress: (() => void) | undefined) => ReactNode;
};

/** A list of steps with a help button. Riders who stop touching the screen are offered the support chat. */
export function StepsWithSupport({
  onChatOpen,
  hidesHelpButton = false,
  isOver = false,
  onOver,
  children,
}: StepsWithSupportProps) {
  const procedures = useProcedures();
  const cache = useQueryClient();
  const [chat, setChat] = useState<'closed' | 'offered' | 'open'>('closed');
  useNavigateWhenDone(isOver && chat !== 'open', () => onOver?.());

  function openChat() {
    onChatOpen?.();
    setChat('open');
  }

  function closeChat() {
    // Support may have ended the rental.
    if (chat === 'open') void cache.invalidateQueries(procedures.rental.pathFilter());
    setChat('closed');
  }

  return (
    <DetectInactivity
      timeoutSeconds={INACTIVE_AFTER_SECONDS}
      onInactivityDetected={() => setChat(now => (now === 'closed' ? 'offered' : now))}
    >
      {!isOver && children(chat === 'offered' ? openChat : undefined)}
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
