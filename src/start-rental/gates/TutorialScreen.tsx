import { useQuery } from '@tanstack/react-query';
import { Image } from 'expo-image';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppTranslation } from '@/localisation';
import { Analytics, failureDetails } from '@/services/analytics';
import { useProcedures } from '@/services/procedures';
import type { TutorialSlide } from '@/services/records';
import { storedKeys } from '@/services/storage/storedKeys';
import { useBackAction, useBackButton } from '@/shell/back-button';
import { BottomBand } from '@/shell/components/BottomBand';
import { BottomHeaderDual } from '@/shell/components/BottomHeaderDual';
import { CloseButton } from '@/shell/components/CloseButton';
import { LinkText } from '@/shell/components/LinkText';
import { Notice } from '@/shell/components/Notice';
import { Pager, type PagerHandle } from '@/shell/components/Pager';
import { ContentToCome } from '@/shell/NewScreen';
import { BottomHeader, SlideNavigator } from '@/steps';
import { Row, Text } from '@/theme';
import { brand } from '@/theme/brand';

type TutorialScreenProps = {
  hardwareGid: string;
  systemGid: string;
  onBack: () => void;
  /** The rider has skipped the tutorial; it is noted as viewed. */
  onComplete?: () => void;
  /** Given where the rider must agree before going on. */
  agreement?: { onAgree: () => void; isLoading: boolean };
};

/** How to use a unit, in pictures. */
export function TutorialScreen({
  hardwareGid,
  systemGid,
  onBack,
  onComplete,
  agreement,
}: TutorialScreenProps) {
  const { tc } = useAppTranslation();
  const { top } = useSafeAreaInsets();
  const { setShowBackButton } = useBackButton();
  const procedures = useProcedures();
  const { data, isPending } = useQuery(
    procedures.tutorialByHardware.queryOptions({ hardware_id: hardwareGid }),
  );
  const [current, setCurrent] = useState(0);
  const { width } = useWindowDimensions();
  const pager = useRef<PagerHandle>(null);
  const slides = data ?? [];
  const last = slides.length - 1;

  useBackAction(onBack);
  // It has a close button of its own.
  useEffect(() => setShowBackButton(false), [setShowBackButton]);

  async function handleViewed() {
    try {
      await storedKeys.viewedTutorials.add(systemGid);
    } catch (error) {
      void Analytics.track('Tutorial Save Error', failureDetails(error));
    }
    onComplete?.();
  }

  if (isPending) {
    return (
      <>
        <ContentToCome />
        <Notice text="Loading tutorial..." />
      </>
    );
  }
  if (!slides.length) {
    return (
      <View style={styles.page}>
        <Notice text="No tutorial available for this device" />
        <BottomHeader buttonText={tc('button.goBack')} onButtonPress={onBack} />
      </View>
    );
  }
  return (
    <View style={styles.page}>
      <Row
        alignItems="center"
        justifyContent="space-between"
        paddingTop={top}
        paddingHorizontal={8}
      >
        <CloseButton onPress={onBack} />
        {!(agreement && current === last) && (
          <LinkText
            accessibilityRole="button"
            fontSize={15}
            paddingHorizontal={12}
            onPress={() => {
              void handleViewed();
              // Here the rider cannot get past the last slide without agreeing.
              if (agreement) pager.current?.moveTo(last);
            }}
          >
            Skip
          </LinkText>
        )}
      </Row>
      <Pager
        ref={pager}
        width={width}
        onPage={setCurrent}
        pages={slides.map((slide, index) => (
          <Slide key={index} {...slide} />
        ))}
        style={styles.slides}
      />
      {agreement && current === last ? (
        <BottomHeaderDual
          isLoadingPrimary={agreement.isLoading}
          onPrimaryButtonPress={agreement.onAgree}
          onSecondaryButtonPress={onBack}
        />
      ) : (
        <BottomBand title={`Tutorial ${current + 1}/${slides.length}`}>
          <SlideNavigator
            height={60}
            currentStep={current}
            totalSteps={slides.length}
            onPrevious={() => pager.current?.moveBy(-1)}
            onNext={() => pager.current?.moveBy(1)}
          />
        </BottomBand>
      )}
    </View>
  );
}

function Slide({ image_url, description }: TutorialSlide) {
  return (
    <View style={styles.slide}>
      <Image source={image_url} contentFit="contain" transition={300} style={styles.picture} />
      <Text color={brand.ink} fontSize={16} lineHeight={24} textAlign="center">
        {description}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  slides: { flex: 1 },
  slide: { flex: 1, justifyContent: 'center', gap: 20, padding: 24 },
  picture: { width: '100%', aspectRatio: 1, flexShrink: 1, borderRadius: 20 },
});
