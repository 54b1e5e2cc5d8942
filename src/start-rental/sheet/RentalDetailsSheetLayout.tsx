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

const PICTURES = 240;
/** So much of the pictures lies under the sheet from the start. */
const OVERLAP = 30;
const CORNER = 24;
const BESIDE_BACK_BUTTON = 48;
const TO_THE_TOP = PICTURES - OVERLAP;
/** What the rider has chosen stays as it is while the button works with it. */
const untouchable = {
  pointerEvents: 'none',
  importantForAccessibility: 'no-hide-descendants',
  accessibilityElementsHidden: true,
} as const;

/**
 * A unit's pictures, and over them a sheet that can be pulled up to the top of the screen. All of it
 * is one scroll view: the pictures stay behind, and the sheet's header sticks at the top.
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
  useShownBackButton();
  const { top } = useSafeAreaInsets();
  const [height, setHeight] = useState(0);
  const [scrolled] = useState(() => new Animated.Value(0));
  const follow = (from: number, to: number, start = 0) =>
    scrolled.interpolate({
      inputRange: [start, TO_THE_TOP],
      outputRange: [from, to],
      extrapolate: 'clamp',
    });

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
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], {
            ...nativeDriver,
          })}
          // However little there is to read, the sheet reaches the top.
          contentContainerStyle={{ minHeight: height + TO_THE_TOP }}
        >
          <View style={{ height: TO_THE_TOP }}>
            <Animated.View
              style={{ opacity: follow(1, 0), transform: [{ translateY: follow(0, TO_THE_TOP) }] }}
            >
              <ImageCarousel
                images={getGalleryUrls(gallery.data)}
                systemGid={hardware.system_gid ?? ''}
                height={PICTURES + top}
              />
            </Animated.View>
          </View>

          <View pointerEvents="box-none" style={{ paddingTop: top }}>
            {/* Hides what scrolls on behind the status bar and the round corners. */}
            <Animated.View
              pointerEvents="none"
              style={[
                styles.backing,
                { height: top + CORNER, opacity: follow(0, 1, TO_THE_TOP - 10) },
              ]}
            />
            <View style={styles.top}>
              <Animated.View style={{ opacity: follow(1, 0) }}>
                <SheetHandle />
              </Animated.View>
              {/* At the top the back button stands beside it. */}
              <Animated.View
                style={{
                  transform: [{ translateX: follow(0, BESIDE_BACK_BUTTON, TO_THE_TOP - 60) }],
                }}
              >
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
          </View>

          <View style={styles.content} {...(isLoading && untouchable)}>
            {children}
          </View>
        </Animated.ScrollView>
      </AboveKeyboard>

      {/* Below the cards, not over them: a screen reader presses the middle of a card, covered or not. */}
      <BottomHeader
        headerText={t('rentaldetails')}
        buttonText={buttonTitle}
        onButtonPress={onButtonPress}
        isLoading={isLoading}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  backing: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: 'white' },
  top: {
    paddingHorizontal: 16,
    paddingBottom: 8,
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
    backgroundColor: 'white',
    // What scrolls on behind it fades out.
    boxShadow: '0 4px 4px white',
  },
  content: {
    flexGrow: 1,
    paddingTop: 8,
    paddingBottom: 20,
    backgroundColor: 'white',
  },
});
