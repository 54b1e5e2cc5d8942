import { useQuery } from '@tanstack/react-query';
import { Image } from 'expo-image';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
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
import { GuardNextContent } from '@/shell/DoubleTapGuard';
import { ArrowButton, BottomHeader, SlideNavigator } from '@/steps';
import { Row, Text } from '@/theme';
import { brand } from '@/theme/brand';

const SLIDE_PADDING = 24;

type TutorialScreenProps = {
  hardwareGid: string;
  systemGid: string;
  onBack: () => void;
  /** Called after "Skip", once the tutorial is stored as viewed. */
  onComplete?: () => void;
  /** Only for riders who must agree before they can rent. */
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
  const [currentSlide, setCurrentSlide] = useState(0);
  const { width } = useWindowDimensions();
  const pager = useRef<PagerHandle>(null);
  const slides = data ?? [];
  const lastSlide = slides.length - 1;
  const asksToAgree = agreement && currentSlide === lastSlide;
  const turnPage = (by: number) => pager.current?.moveBy(by);

  useBackAction(onBack);
  // This screen has its own close button.
  useEffect(() => setShowBackButton(false), [setShowBackButton]);

  async function handleSkip() {
    // The last slide has "I Agree", which cannot be skipped.
    if (agreement) pager.current?.moveTo(lastSlide);
    await storeAsViewed(systemGid);
    onComplete?.();
  }

  if (isPending) {
    return (
      <>
        <GuardNextContent />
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
        {!asksToAgree && (
          <LinkText
            accessibilityRole="button"
            fontSize={15}
            paddingHorizontal={12}
            onPress={() => void handleSkip()}
          >
            Skip
          </LinkText>
        )}
      </Row>
      <View style={styles.slides}>
        <Pager
          ref={pager}
          width={width}
          onPage={setCurrentSlide}
          pages={slides.map((slide, index) => (
            <Slide key={index} {...slide} />
          ))}
        />
        <ArrowButton
          label="Previous"
          isActive={currentSlide > 0}
          onPress={() => turnPage(-1)}
          style={[styles.arrow, { left: 0, alignItems: 'flex-start' }]}
        />
        <ArrowButton
          label="Next"
          isActive={currentSlide < lastSlide}
          pointsRight
          onPress={() => turnPage(1)}
          style={[styles.arrow, { right: 0, alignItems: 'flex-end' }]}
        />
      </View>
      {asksToAgree ? (
        <BottomHeaderDual
          isLoadingPrimary={agreement.isLoading}
          onPrimaryButtonPress={agreement.onAgree}
          onSecondaryButtonPress={onBack}
        />
      ) : (
        <BottomBand title={`Tutorial ${currentSlide + 1}/${slides.length}`}>
          {/* On the last page, "I Agree" takes the place of "Next". */}
          <GuardNextContent />
          {/* Hidden from screen readers, which have the arrows beside the pictures. */}
          <View aria-hidden>
            <SlideNavigator
              height={60}
              currentStep={currentSlide}
              totalSteps={slides.length}
              onPrevious={() => turnPage(-1)}
              onNext={() => turnPage(1)}
            />
          </View>
        </BottomBand>
      )}
    </View>
  );
}

async function storeAsViewed(systemGid: string) {
  try {
    await storedKeys.viewedTutorials.add(systemGid);
  } catch (error) {
    void Analytics.track('Tutorial Save Error', failureDetails(error));
  }
}

function Slide({ image_url, description }: TutorialSlide) {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.slide}>
      <Image
        source={image_url}
        contentFit="contain"
        transition={300}
        style={[styles.picture, { height: width - 2 * SLIDE_PADDING }]}
      />
      <ScrollView style={styles.description}>
        <Text color={brand.text} fontSize={16} lineHeight={24} textAlign="center">
          {description}
        </Text>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  slides: { flex: 1 },
  // Narrow enough to stay beside the picture: on top of it, the arrow might be invisible.
  arrow: { position: 'absolute', top: '50%', marginTop: -22, paddingHorizontal: 3 },
  slide: { flex: 1, justifyContent: 'center', gap: 20, padding: SLIDE_PADDING },
  // A long text shrinks the picture down to `minHeight`, and scrolls from then on.
  picture: {
    alignSelf: 'center',
    aspectRatio: 1,
    flexShrink: 100,
    minHeight: 120,
    borderRadius: 20,
  },
  description: { flexGrow: 0, flexShrink: 1 },
});
