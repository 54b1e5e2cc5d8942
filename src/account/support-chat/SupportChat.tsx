import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { Analytics } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import { settings } from '@/services/settings';
import { storedKeys } from '@/services/storage/storedKeys';
import { LONGEST_WAIT_MS } from '@/services/withTimeout';
import { Spinner, Text } from '@/theme';
import { brand } from '@/theme/brand';

import { openChatScript } from './openChatScript';
import { SupportPage } from './SupportPage';

/** "loaded": the support page is there, but its chat has not opened yet. */
type Phase = 'loading' | 'loaded' | 'shown' | 'failed';

/** The phase that follows if the page reports nothing in time. A later report still shows the chat. */
const timeouts = {
  loading: { nextPhase: 'failed', afterMs: LONGEST_WAIT_MS },
  loaded: { nextPhase: 'shown', afterMs: 10_000 },
} as const;

/** Used if the last rider's id cannot be read. Differs from all ids, so that the last chat is cleared. */
const UNKNOWN_RIDER = 'unknown';

/** The support page, under a loading cover until its chat is open. */
export function SupportChat({ onEnd }: { onEnd: () => void }) {
  const { metadata, phone } = useAuth().user;
  const riderId = metadata.id || phone;
  const [phase, setPhase] = useState<Phase>('loading');
  /** The rider whose chat the page still holds. Undefined until read from storage. */
  const [chatRiderId, setChatRiderId] = useState<string>();
  const isOtherRider = chatRiderId !== riderId;

  const readChatRiderId = useEffectEvent(async () => {
    const stored = await storedKeys.supportChatRiderId.read();
    // The page clears the last chat if the stored id is another rider's. Without an id, the next rider on
    // this phone could read this chat.
    if (!stored) await storedKeys.supportChatRiderId.write(riderId);
    return stored || riderId;
  });
  useEffect(() => {
    readChatRiderId().then(setChatRiderId, () => setChatRiderId(UNKNOWN_RIDER));
  }, []);

  useEffect(() => {
    if (phase === 'shown' || phase === 'failed') return;
    const { nextPhase, afterMs } = timeouts[phase];
    const timer = setTimeout(() => setPhase(nextPhase), afterMs);
    return () => clearTimeout(timer);
  }, [phase]);

  function handleWebViewMessage(text: string) {
    const isChatOpen = text.includes('Chat opened');
    if (isChatOpen && isOtherRider) {
      setChatRiderId(riderId);
      storedKeys.supportChatRiderId.write(riderId).catch(() => {});
    }
    if (isChatOpen || text.includes('Unable to open chat')) setPhase('shown');
    else if (text === 'CLOSE_CHAT_VIEW') onEnd();
  }

  function handleError(reason: string) {
    const timestamp = new Date().toISOString();
    void Analytics.track('HubSpot WebView Error', { error_message: reason, timestamp });
    setPhase('failed');
  }

  return (
    <View style={styles.page}>
      {chatRiderId !== undefined && (
        <SupportPage
          address={settings.SUPPORT_CHAT_URL}
          script={openChatScript({ isOtherRider })}
          onMessage={handleWebViewMessage}
          onLoadStart={() => setPhase('loading')}
          onLoadEnd={() => setPhase(current => (current === 'loading' ? 'loaded' : current))}
          onError={handleError}
        />
      )}
      {phase !== 'shown' && (
        <View style={styles.cover}>{phase === 'failed' ? <ChatFailure /> : <ChatLoading />}</View>
      )}
    </View>
  );
}

function ChatFailure() {
  const { t } = useAppTranslation();
  return (
    <Text textAlign="center">
      {t(
        'werehavingsometroblecommunicatingwithvelkaropleasemakesureyourdeviceisconnectedtotheinternetandtryagain',
      )}
    </Text>
  );
}

const ChatLoading = () => (
  <>
    <Spinner size="large" color={brand.teal} />
    <Text>Loading support chat...</Text>
  </>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 32,
    backgroundColor: 'white',
  },
});
