import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { Analytics } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import { LONGEST_WAIT_MS } from '@/services/inTime';
import { settings } from '@/services/settings';
import { storedKeys } from '@/services/storage/storedKeys';
import { Spinner, Text } from '@/theme';
import { brand } from '@/theme/brand';

import { openChatScript } from './openChatScript';
import { SupportPage } from './SupportPage';

/** What becomes of a page that says nothing. Its chat may still open later. */
const next = {
  loading: { phase: 'failed', afterMs: LONGEST_WAIT_MS },
  silent: { phase: 'shown', afterMs: 10_000 },
} as const;

/** The support page, covered until its chat is open. */
export function SupportChat({ onEnd }: { onEnd: () => void }) {
  const { t } = useAppTranslation();
  const { metadata, phone } = useAuth().user;
  const rider = metadata.id || phone;
  const [phase, setPhase] = useState<'loading' | 'silent' | 'shown' | 'failed'>('loading');
  /** Whom the page knows from an earlier chat; undefined until the phone has told. */
  const [visitor, setVisitor] = useState<string>();

  const findVisitor = useEffectEvent(async () => {
    const known = await storedKeys.supportChatRider.read();
    // Noted before anything is written: the phone's next rider must not read it.
    if (!known) await storedKeys.supportChatRider.write(rider);
    return known || rider;
  });
  useEffect(() => {
    findVisitor().then(setVisitor, () => setVisitor('unknown'));
  }, []);

  useEffect(() => {
    if (phase === 'shown' || phase === 'failed') return;
    const step = next[phase];
    const timer = setTimeout(() => setPhase(step.phase), step.afterMs);
    return () => clearTimeout(timer);
  }, [phase]);

  function handleWebViewMessage(text: string) {
    const isOpen = text.includes('Chat opened');
    if (isOpen && visitor !== rider) {
      setVisitor(rider);
      storedKeys.supportChatRider.write(rider).catch(() => {});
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
          script={openChatScript(visitor !== rider)}
          onMessage={handleWebViewMessage}
          onLoadStart={() => setPhase('loading')}
          onLoadEnd={() => setPhase(current => (current === 'loading' ? 'silent' : current))}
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
