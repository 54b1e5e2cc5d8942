import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChatWebView } from '@/account/support-chat/ChatWebView';

import { DetectInactivity } from './kit/DetectInactivity';
import { UniversalHelpButton } from './kit/UniversalHelpButton';

const INACTIVE_AFTER_SECONDS = 20;

type WithSupportProps = {
  onOpen?: () => void;
  /** An open chat stays: its rider may be typing. */
  hidesHelp?: boolean;
  /** Gets what opens the chat, for the bar, while that is offered. */
  children: (onSupportPress: (() => void) | undefined) => ReactNode;
};

/** Steps with a way to support, which is offered to whoever has not moved on for a while. */
export function WithSupport({ onOpen, hidesHelp = false, children }: WithSupportProps) {
  const [chat, setChat] = useState<'offered' | 'open'>();

  function open() {
    onOpen?.();
    setChat('open');
  }

  return (
    <DetectInactivity
      timeoutSeconds={INACTIVE_AFTER_SECONDS}
      onInactivityDetected={() => setChat(now => now ?? 'offered')}
    >
      {children(chat === 'offered' ? open : undefined)}
      {!hidesHelp && (
        <View style={styles.help}>
          <UniversalHelpButton onClick={open} />
        </View>
      )}
      <ChatWebView chatOpen={chat === 'open'} showIcon={false} onClose={() => setChat(undefined)} />
    </DetectInactivity>
  );
}

const styles = StyleSheet.create({
  help: { position: 'absolute', top: '0.1%', right: '10%', width: 72 },
});
