import { useQueryClient } from '@tanstack/react-query';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChatWebView } from '@/account/support-chat/ChatWebView';
import { useProcedures } from '@/services/procedures';
import { useLeadOn } from '@/shell/useLeadOn';

import { DetectInactivity } from './kit/DetectInactivity';
import { UniversalHelpButton } from './kit/UniversalHelpButton';

const INACTIVE_AFTER_SECONDS = 20;

type WithSupportProps = {
  onOpen?: () => void;
  /** An open chat stays: its rider may be typing. */
  hidesHelp?: boolean;
  /** Leads on from steps that are over. An open chat comes first: support may be telling so there. */
  leadOn?: () => void;
  /** Gets what opens the chat, for the bar, while that is offered. */
  children: (onSupportPress: (() => void) | undefined) => ReactNode;
};

/** Steps with a way to support, which is offered to whoever has not moved on for a while. */
export function WithSupport({ onOpen, hidesHelp = false, leadOn, children }: WithSupportProps) {
  const procedures = useProcedures();
  const cache = useQueryClient();
  const [chat, setChat] = useState<'offered' | 'open'>();
  useLeadOn(leadOn !== undefined && chat !== 'open', () => leadOn?.());

  function open() {
    onOpen?.();
    setChat('open');
  }

  function handleClose() {
    // Support may have ended the rental.
    if (chat === 'open') void cache.invalidateQueries(procedures.rental.pathFilter());
    setChat(undefined);
  }

  return (
    <DetectInactivity
      timeoutSeconds={INACTIVE_AFTER_SECONDS}
      onInactivityDetected={() => setChat(now => now ?? 'offered')}
    >
      {!leadOn && children(chat === 'offered' ? open : undefined)}
      {!hidesHelp && (
        <View style={styles.help}>
          <UniversalHelpButton onClick={open} />
        </View>
      )}
      <ChatWebView chatOpen={chat === 'open'} showIcon={false} onClose={handleClose} />
    </DetectInactivity>
  );
}

const styles = StyleSheet.create({
  help: { position: 'absolute', top: '0.1%', right: '10%', width: 72 },
});
