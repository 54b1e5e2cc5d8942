import { Suspense, useState } from 'react';

import { useAppTranslation } from '@/localisation';
import { Analytics } from '@/services/analytics';
import type { Rental } from '@/services/records';
import { settings } from '@/services/settings';
import { LinkText } from '@/shell/components/LinkText';
import { lazyComponent } from '@/shell/lazyComponent';
import { BottomHeader } from '@/steps';
import { Row } from '@/theme';
import { brand } from '@/theme/brand';

import { handleEndRental } from '../handleEndRental';
import type { LockKind } from '../locks/lockKind';
import { UnlockCards } from '../locks/UnlockCards';
import { RidePage } from './RidePage';
import { openTerms, openTutorial } from './unitPages';

const VideoModal = lazyComponent(() => import('./VideoModal'));

type RideInfoProps = { rental: Rental; lock: LockKind };

/** The screen of a ride. Bikes with an AXA lock have `AxaV2MidRental` instead. */
export function RideInfo({ rental, lock }: RideInfoProps) {
  const { t } = useAppTranslation();
  const [isVideoShown, setVideoShown] = useState(false);
  const rental_id = rental.id;

  function handleEndPress() {
    void Analytics.track('End Rental Button Tapped', { rental_id });
    void handleEndRental(rental, { source: 'rentalDetails' });
  }

  return (
    <>
      <RidePage
        rental={rental}
        unlockCards={
          <UnlockCards rental={rental} lock={lock} onWatchTutorial={() => setVideoShown(true)} />
        }
        onVoucherExpand={() => void Analytics.track('Voucher Section Expanded', { rental_id })}
      >
        <Row justifyContent="space-between" paddingVertical={12}>
          <LinkText onPress={() => openTutorial(rental)}>Tutorial</LinkText>
          <LinkText onPress={() => openTerms(rental)}>Terms of Service</LinkText>
        </Row>
      </RidePage>
      <BottomHeader
        headerText={t('rental.rentalDetails')}
        buttonText={t('rental.endRental')}
        buttonBackgroundColor={brand.coral}
        onButtonPress={handleEndPress}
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
