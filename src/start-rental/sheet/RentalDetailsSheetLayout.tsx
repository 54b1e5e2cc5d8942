import { router } from 'expo-router';
import { useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppTranslation } from '@/localisation';
import { useAuth } from '@/services/auth';
import { getGalleryUrls, useStationGallery } from '@/services/procedures';
import type { Hardware } from '@/services/records';
import { useShownBackButton } from '@/shell/back-button';
import { AboveKeyboard } from '@/shell/components/AboveKeyboard';
import { SheetHandle } from '@/shell/components/SheetHandle';
import { BottomHeader } from '@/steps';
import { nativeDriver } from '@/theme';

import { HardwareHeader } from './HardwareHeader';
import { ImageCarousel } from './ImageCarousel';

type RentalDetailsSheetLayoutProps = {
  hardware: Hardware;
  buttonTitle: string;
  onButtonPress: () => void;
  isLoading?: boolean;
  children: ReactNode;
};

const PICTURES_HEIGHT = 240;
/** How much of the pictures the sheet covers before it is scrolled. */
const OVERLAP = 30;
const CORNER_RADIUS = 24;
const BACK_BUTTON_WIDTH = 48;
/** How far to scroll until the sheet is at the top of the screen. */
const SCROLL_TO_TOP = PICTURES_HEIGHT - OVERLAP;
/** Makes the sheet's content ignore presses while its button is loading. */
const inertProps = {
  pointerEvents: 'none',
  importantForAccessibility: 'no-hide-descendants',
  accessibilityElementsHidden: true,
} as const;

/**
 * A unit's pictures, and a sheet that can be pulled up over them to the top of the screen. Both are in
 * one scroll view: the pictures stay in place behind the sheet, whose header sticks to the top.
 */
export function RentalDetailsSheetLayout({
  hardware,
  buttonTitle,
  onButtonPress,
  isLoading = false,
  children,
}: RentalDetailsSheetLayoutProps) {
  const { t } = useAppTranslation();
  const { phone, userToken } = useAuth().user;
  const gallery = useStationGallery(phone, userToken, hardware.station_gid);
  // The tutorial hides the back button. When it closes, this sheet shows the button again.
  useShownBackButton();
  const { top } = useSafeAreaInsets();
  const [visibleHeight, setVisibleHeight] = useState(0);
  const [scrollY] = useState(() => new Animated.Value(0));

  return (
    <View style={styles.screen}>
      <AboveKeyboard>
        <Animated.ScrollView
          stickyHeaderIndices={[1]}
          showsVerticalScrollIndicator={false}
          bounces={false}
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
          scrollEventThrottle={16}
          onLayout={({ nativeEvent }) => setVisibleHeight(nativeEvent.layout.height)}
          onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
            ...nativeDriver,
          })}
          // Even a sheet with little content can be pulled up to the top of the screen.
          contentContainerStyle={{ minHeight: visibleHeight + SCROLL_TO_TOP }}
        >
          <View style={{ height: SCROLL_TO_TOP }}>
            <Animated.View
              style={{
                opacity: followScroll(scrollY, { from: 1, to: 0 }),
                transform: [{ translateY: followScroll(scrollY, { from: 0, to: SCROLL_TO_TOP }) }],
              }}
            >
              <ImageCarousel
                images={getGalleryUrls(gallery.data)}
                systemGid={hardware.system_gid ?? ''}
                height={PICTURES_HEIGHT + top}
              />
            </Animated.View>
          </View>
          <View pointerEvents="box-none" style={{ paddingTop: top }}>
            <SheetHeader hardware={hardware} scrollY={scrollY} />
          </View>
          <View style={styles.content} {...(isLoading && inertProps)}>
            {children}
          </View>
        </Animated.ScrollView>
      </AboveKeyboard>

      {/* Not over the scroll view: screen readers press the middle of a card, even if it is covered. */}
      <BottomHeader
        headerText={t('rentaldetails')}
        buttonText={buttonTitle}
        onButtonPress={onButtonPress}
        isLoading={isLoading}
      />
    </View>
  );
}

function SheetHeader({ hardware, scrollY }: { hardware: Hardware; scrollY: Animated.Value }) {
  const height = useSafeAreaInsets().top + CORNER_RADIUS;
  const opacity = followScroll(scrollY, { from: 0, to: 1, lastPixels: 10 });
  const translateX = followScroll(scrollY, { from: 0, to: BACK_BUTTON_WIDTH, lastPixels: 60 });

  return (
    <>
      {/* Hides content that scrolls behind the status bar and the round corners. */}
      <Animated.View pointerEvents="none" style={[styles.backing, { height, opacity }]} />
      <View style={styles.header}>
        <Animated.View style={{ opacity: followScroll(scrollY, { from: 1, to: 0 }) }}>
          <SheetHandle />
        </Animated.View>
        {/* At the top, the header moves aside for the back button. */}
        <Animated.View style={{ paddingRight: BACK_BUTTON_WIDTH, transform: [{ translateX }] }}>
          <HardwareHeader
            number={hardware.number ?? 0}
            type={hardware.hardware_product?.name ?? ''}
            location={hardware.system?.name}
            onLocationPress={() =>
              router.navigate({ pathname: '/map', params: { showBack: 'true' } })
            }
          />
        </Animated.View>
      </View>
    </>
  );
}

type Change = { from: number; to: number; lastPixels?: number };

/** Animates a value while the sheet scrolls to the top, or only during the last pixels of the way. */
function followScroll(scrollY: Animated.Value, { from, to, lastPixels = SCROLL_TO_TOP }: Change) {
  return scrollY.interpolate({
    inputRange: [SCROLL_TO_TOP - lastPixels, SCROLL_TO_TOP],
    outputRange: [from, to],
    extrapolate: 'clamp',
  });
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  backing: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: 'white' },
  header: {
    paddingHorizontal: 16,
    paddingBottom: 8,
    borderTopLeftRadius: CORNER_RADIUS,
    borderTopRightRadius: CORNER_RADIUS,
    backgroundColor: 'white',
    // Content that scrolls behind the header fades out.
    boxShadow: '0 4px 4px white',
  },
  content: {
    flexGrow: 1,
    paddingTop: 8,
    paddingBottom: 20,
    backgroundColor: 'white',
  },
});
