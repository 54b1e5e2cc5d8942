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

/** The phase that follows if the page reports nothing in time. A later report still shows the chat. */
const timeouts = {
  loading: { nextPhase: 'failed', afterMs: LONGEST_WAIT_MS },
  loaded: { nextPhase: 'shown', afterMs: 10_000 },
} as const;

/** Never a rider's id, so that the chat of an unknown visitor is cleared. */
const UNKNOWN_VISITOR = 'unknown';

/** The support page, under a loading cover until its chat is open. */
export function SupportChat({ onEnd }: { onEnd: () => void }) {
  const { t } = useAppTranslation();
  const { metadata, phone } = useAuth().user;
  const riderId = metadata.id || phone;
  const [phase, setPhase] = useState<'loading' | 'loaded' | 'shown' | 'failed'>('loading');
  /** The rider whose chat the page would show; undefined until read from storage. */
  const [visitor, setVisitor] = useState<string>();

  const readVisitor = useEffectEvent(async () => {
    const stored = await storedKeys.supportChatRider.read();
    // Stored before the first chat opens: the next rider on this phone must never see that chat.
    if (!stored) await storedKeys.supportChatRider.write(riderId);
    return stored || riderId;
  });
  useEffect(() => {
    readVisitor().then(setVisitor, () => setVisitor(UNKNOWN_VISITOR));
  }, []);

  useEffect(() => {
    if (phase === 'shown' || phase === 'failed') return;
    const { nextPhase, afterMs } = timeouts[phase];
    const timer = setTimeout(() => setPhase(nextPhase), afterMs);
    return () => clearTimeout(timer);
  }, [phase]);

  function handleWebViewMessage(text: string) {
    const isOpen = text.includes('Chat opened');
    if (isOpen && visitor !== riderId) {
      setVisitor(riderId);
      storedKeys.supportChatRider.write(riderId).catch(() => {});
    }
    if (isOpen || text.includes('Unable to open chat')) setPhase('shown');
    else if (text === 'CLOSE_CHAT_VIEW') onEnd();
  }

  function handleError(reason: string) {
    const timestamp = new Date().toISOString();
    void Analytics.track('HubSpot WebView Error', { error_message: reason, timestamp });
    setPhase('failed');
  }

  return (
    <View style={styles.page}>
      {visitor !== undefined && (
        <SupportPage
          address={settings.SUPPORT_CHAT_URL}
          script={openChatScript({ isOtherRider: visitor !== riderId })}
          onMessage={handleWebViewMessage}
          onLoadStart={() => setPhase('loading')}
          onLoadEnd={() => setPhase(current => (current === 'loading' ? 'loaded' : current))}
          onError={handleError}
        />
      )}
      {phase !== 'shown' && (
        <View style={styles.cover}>
          {phase === 'failed' ? (
            <Text textAlign="center">
              {t(
                'werehavingsometroblecommunicatingwithvelkaropleasemakesureyourdeviceisconnectedtotheinternetandtryagain',
              )}
            </Text>
          ) : (
            <>
              <Spinner size="large" color={brand.teal} />
              <Text>Loading support chat...</Text>
            </>
          )}
        </View>
      )}
    </View>
  );
}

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
