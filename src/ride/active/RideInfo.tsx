import { router } from 'expo-router';
import { Suspense, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { Analytics } from '@/services/analytics';
import type { Rental } from '@/services/records';
import { settings } from '@/services/settings';
import { useDisableGestures } from '@/shell/back-button';
import { AboveKeyboard } from '@/shell/components/AboveKeyboard';
import { LinkText } from '@/shell/components/LinkText';
import { lazyPart } from '@/shell/lazyPart';
import { BottomHeader } from '@/steps';
import { Row } from '@/theme';
import { brand } from '@/theme/brand';

import { handleEndRental } from '../endRentalPress';
import type { LockKind } from '../locks/lockKind';
import { UnlockCards } from '../locks/UnlockCards';
import { Agreements, SIDES } from './Agreements';
import { PromotionPage } from './PromotionPage';
import { RentalTimer } from './RentalTimer';
import { RideMap } from './RideMap';

const VideoModal = lazyPart(() => import('./VideoModal'));

type RideInfoProps = { rental: Rental; lock: LockKind };

export function RideInfo({ rental, lock }: RideInfoProps) {
  const { t } = useAppTranslation();
  const [isPromotionShown, setPromotionShown] = useState(false);
  const [isVideoShown, setVideoShown] = useState(false);
  const { id: rental_id, start, startTime } = rental;
  // Without a start the clock counts from here.
  const [openedAt] = useState(() => new Date());
  useDisableGestures(isPromotionShown);

  function end() {
    void Analytics.track('End Rental Button Tapped', { rental_id });
    void handleEndRental(rental, { source: 'rentalDetails' });
  }

  return (
    <>
      {isPromotionShown && <PromotionPage onBack={() => setPromotionShown(false)} />}
      {/* Hidden, not removed: it keeps the voucher, and waits for the lock. */}
      <View style={isPromotionShown ? styles.hidden : styles.shown}>
        <RideMap rental={rental} />
        <AboveKeyboard>
          <ScrollView
            bounces={false}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            automaticallyAdjustKeyboardInsets
            contentContainerStyle={styles.content}
          >
            <RentalTimer startTime={start?.time || startTime || openedAt} style={styles.timer} />
            <UnlockCards rental={rental} lock={lock} onWatchTutorial={() => setVideoShown(true)} />
            <Agreements
              rental={rental}
              onLearnMore={() => {
                Keyboard.dismiss();
                setPromotionShown(true);
              }}
              onVoucherExpand={() => {
                void Analytics.track('Voucher Section Expanded', { rental_id });
              }}
            />
            <LegalTutorialFooter rental={rental} />
          </ScrollView>
        </AboveKeyboard>
      </View>
      <BottomHeader
        headerText={t('rental.rentalDetails')}
        buttonText={t('rental.endRental')}
        buttonBackgroundColor={brand.coral}
        onButtonPress={end}
      />
      {isVideoShown && (
        <Suspense>
          <VideoModal
            isVisible
            videoSource={settings.TUTORIAL_VIDEO_URL}
            onClose={() => setVideoShown(false)}
          />
        </Suspense>
      )}
    </>
  );
}

function LegalTutorialFooter({ rental: { hardware, system } }: { rental: Rental }) {
  const unit = { id: hardware?.id ?? '', systemGid: system?.id ?? '' };
  const systemOldId = String(system?.old_id ?? '');
  return (
    <Row justifyContent="space-between" paddingVertical={12}>
      <LinkText onPress={() => router.navigate({ pathname: '/tutorial/[id]', params: unit })}>
        Tutorial
      </LinkText>
      <LinkText
        onPress={() => router.navigate({ pathname: '/tos/[id]', params: { ...unit, systemOldId } })}
      >
        Terms of Service
      </LinkText>
    </Row>
  );
}

const styles = StyleSheet.create({
  shown: { flex: 1 },
  hidden: { display: 'none' },
  content: { paddingVertical: 20, paddingHorizontal: SIDES },
  timer: { marginBottom: 16 },
});
