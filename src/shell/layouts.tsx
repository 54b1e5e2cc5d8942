import { DefaultTheme, Stack, ThemeProvider } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { BackButtonProvider, UniversalBackButton } from './back-button';
import { AdaptiveSafeAreaView } from './components/AdaptiveSafeAreaView';
import { withDoubleTapGuard } from './DoubleTapGuard';

const stackOptions = {
  headerShown: false,
  fullScreenGestureEnabled: false,
  contentStyle: { backgroundColor: 'transparent' },
} satisfies ComponentProps<typeof Stack>['screenOptions'];

// In browsers, each screen has the theme's background, which would hide the colour of `PageFrame`.
const transparentTheme: typeof DefaultTheme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: 'transparent' },
};

function PageFrame({ children, isBlack = false }: { children: ReactNode; isBlack?: boolean }) {
  return (
    <AdaptiveSafeAreaView
      // Black pages end in a white part, which itself keeps clear of the system's buttons.
      includeBottom={!isBlack}
      style={[styles.page, { backgroundColor: isBlack ? '#000' : 'white' }]}
    >
      <ThemeProvider value={transparentTheme}>{children}</ThemeProvider>
    </AdaptiveSafeAreaView>
  );
}

function SlideStack({ children }: { children?: ReactNode }) {
  return (
    <Stack
      screenLayout={withDoubleTapGuard}
      screenOptions={{ ...stackOptions, animation: 'slide_from_right' }}
    >
      {children}
    </Stack>
  );
}

export function SlideLayout() {
  return (
    <PageFrame>
      <SlideStack />
    </PageFrame>
  );
}

export function AuthLayout() {
  return (
    <PageFrame>
      <SlideStack>
        <Stack.Screen name="sign-up" options={{ title: 'Sign Up' }} />
        <Stack.Screen name="verify-sms" options={{ title: 'Verify Phone' }} />
        <Stack.Screen name="sign-up-info" options={{ title: 'Sign Up Info' }} />
      </SlideStack>
    </PageFrame>
  );
}

export function BlackSlideLayout() {
  return (
    <PageFrame isBlack>
      <StatusBar style="light" />
      <SlideStack />
    </PageFrame>
  );
}

export function BackButtonLayout() {
  return (
    <PageFrame>
      <SlideStack />
      <UniversalBackButton />
    </PageFrame>
  );
}

/** Has a `BackButtonProvider` of its own, so that a ride's screens leave the app's back button alone. */
export function ActiveRentalLayout() {
  return (
    <BackButtonProvider>
      <PageFrame>
        <Stack screenLayout={withDoubleTapGuard} screenOptions={stackOptions} />
      </PageFrame>
    </BackButtonProvider>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
