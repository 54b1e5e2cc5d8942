import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { Analytics } from '@/services/analytics';
import { settings } from '@/services/settings';
import { Spinner, Text } from '@/theme';

import { openChatScript } from './openChatScript';
import { SupportPage } from './SupportPage';

/** A page that has loaded without a word about its chat is shown as it is. */
const LONGEST_SILENCE_MS = 10_000;

/** The support page, covered until its chat is open. */
export function SupportChat({ onEnd }: { onEnd: () => void }) {
  const { t } = useAppTranslation();
  const [phase, setPhase] = useState<'loading' | 'silent' | 'shown' | 'failed'>('loading');

  useEffect(() => {
    if (phase !== 'silent') return;
    const timer = setTimeout(() => setPhase('shown'), LONGEST_SILENCE_MS);
    return () => clearTimeout(timer);
  }, [phase]);

  function handleWebViewMessage(text: string) {
    if (text.includes('Chat opened') || text.includes('Unable to open chat')) setPhase('shown');
    else if (text === 'CLOSE_CHAT_VIEW') onEnd();
  }

  function handleError(reason: string) {
    const timestamp = new Date().toISOString();
    void Analytics.track('HubSpot WebView Error', { error_message: reason, timestamp });
    setPhase('failed');
  }

  return (
    <View style={styles.page}>
      <SupportPage
        address={settings.SUPPORT_CHAT_URL}
        script={openChatScript}
        onMessage={handleWebViewMessage}
        onLoadStart={() => setPhase('loading')}
        onLoadEnd={() => setPhase(current => (current === 'loading' ? 'silent' : current))}
        onError={handleError}
      />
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
              <Spinner size="large" color="#00B7BE" />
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
