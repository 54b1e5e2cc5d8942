import { useEffect, useRef, useState } from 'react';
import { Animated, Image, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { PanGesture } from 'react-native-gesture-handler';
import Carousel, { type ICarouselInstance } from 'react-native-reanimated-carousel';

import { useAppTranslation } from '@/localisation';
import { Column, nativeDriver, Row, Text } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

import { CategoryIcon } from './CategoryIcon';

type Category = keyof typeof pictures;

const CAROUSEL_HEIGHT = 300;
const PAGE_CHANGE_MS = 500;
const DIP_MS = 150;

/** Welcomes riders who have never rented, and shows in three steps how to do it. */
export default function WelcomeScreen() {
  const { ts } = useAppTranslation();
  const { width } = useWindowDimensions();
  const carousel = useRef<ICarouselInstance>(null);
  // Each press on a category increases `visit`, which remounts the carousel at its first step.
  const [{ category, visit }, setShown] = useState<{ category: Category; visit: number }>({
    category: 'bike',
    visit: 0,
  });
  const [step, setStep] = useState(0);
  const opacity = useDipOnChange(`${category} ${step}`);
  const stepNumber = stepNumbers[step] ?? 1;

  function showCategory(next: Category) {
    setShown({ category: next, visit: visit + 1 });
    setStep(0);
  }

  return (
    <Column alignItems="center" gap={12} paddingTop={8} paddingBottom={16}>
      <Text
        accessibilityRole="header"
        fontWeight={700}
        fontSize={getResponsiveFontSize('h2')}
        color={brand.text}
        textAlign="center"
        numberOfLines={2}
        adjustsFontSizeToFit
        minimumFontScale={0.9}
      >
        {ts('dashboard.welcome')}
      </Text>
      <Text look="note" color={brand.text} textAlign="center">
        {ts('welcome.subtitle')}
      </Text>

      <Row alignSelf="stretch" alignItems="center" justifyContent="center" gap="20%" height={64}>
        {categories.map(option => (
          <CategoryIcon
            key={option}
            category={option}
            isCurrent={option === category}
            onPress={() => showCategory(option)}
          />
        ))}
      </Row>

      <Carousel
        key={visit}
        ref={carousel}
        data={pictures[category]}
        width={width - 40}
        height={CAROUSEL_HEIGHT}
        loop={false}
        mode="horizontal-stack"
        modeConfig={stackConfig}
        withAnimation={pageChange}
        onConfigurePanGesture={ignoreVerticalDrags}
        onProgressChange={(_offset, progress) => setStep(Math.round(progress))}
        renderItem={({ item }) => (
          <View style={styles.page}>
            <Image source={item} style={[styles.picture, { width: Math.min(width - 60, 330) }]} />
          </View>
        )}
      />
      <Row gap={8}>
        {stepNumbers.map((dot, index) => (
          <Pressable
            key={dot}
            accessibilityRole="button"
            accessibilityLabel={`${ts(`welcome.${category}.step${dot}Title`)} (${dot}/3)`}
            aria-current={index === step ? 'step' : undefined}
            hitSlop={{ top: 18, bottom: 18, left: 4, right: 4 }}
            onPress={() => carousel.current?.scrollTo({ index, animated: true })}
            style={[styles.dot, index === step && styles.currentDot]}
          />
        ))}
      </Row>

      <Animated.View style={{ width: width - 60, gap: 6, opacity }}>
        <Text
          fontWeight={700}
          fontSize={getResponsiveFontSize('medium')}
          color={brand.blue}
          textAlign="center"
        >
          {ts(`welcome.${category}.step${stepNumber}Title`)}
        </Text>
        <Text look="note" color={brand.text} textAlign="center">
          {ts(`welcome.${category}.step${stepNumber}Description`)}
        </Text>
      </Animated.View>
    </Column>
  );
}

/** Returns an opacity that drops to 0 and comes back whenever the text changes. */
function useDipOnChange(text: string) {
  const [opacity] = useState(() => new Animated.Value(1));
  const shown = useRef(text);

  useEffect(() => {
    if (shown.current === text) return;
    shown.current = text;
    const to = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: DIP_MS, ...nativeDriver });
    Animated.sequence([to(0), to(1)]).start();
  }, [opacity, text]);

  return opacity;
}

const pictures = {
  bike: [
    require('@/assets/images/welcome/bike1.png'),
    require('@/assets/images/welcome/bike2.png'),
    require('@/assets/images/welcome/bike3.png'),
  ] as number[],
  kayak: [
    require('@/assets/images/welcome/kayak1.png'),
    require('@/assets/images/welcome/kayak2.png'),
    require('@/assets/images/welcome/kayak3.png'),
  ] as number[],
  door: [
    require('@/assets/images/welcome/door1.png'),
    require('@/assets/images/welcome/door2.png'),
    require('@/assets/images/welcome/door3.png'),
  ] as number[],
};
const stepNumbers = [1, 2, 3] as const;
const categories = Object.keys(pictures) as Category[];

const stackConfig = { snapDirection: 'left', stackInterval: 18, showLength: 3 } as const;
const pageChange = { type: 'timing', config: { duration: PAGE_CHANGE_MS } } as const;

/** Only sideways drags move the carousel. Vertical ones scroll the home screen. */
const ignoreVerticalDrags = (pan: PanGesture) =>
  void pan.activeOffsetX([-10, 10]).failOffsetY([-10, 10]);

const styles = StyleSheet.create({
  page: { height: CAROUSEL_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  // Without `height`, phones would make the picture as high as its file.
  picture: { height: 'auto', aspectRatio: 720 / 611, borderRadius: 12 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#D5D9E0' },
  currentDot: { width: 24, backgroundColor: brand.blue },
});
