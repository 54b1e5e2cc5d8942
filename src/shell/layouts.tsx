import { Stack } from 'expo-router';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { BackButtonProvider, UniversalBackButton } from './back-button';
import { AdaptiveSafeAreaView } from './components/AdaptiveSafeAreaView';

const stackOptions = {
  headerShown: false,
  contentStyle: { backgroundColor: 'transparent' },
} satisfies ComponentProps<typeof Stack>['screenOptions'];

function Page({ children, color = 'white' }: { children: ReactNode; color?: 'white' | '#000' }) {
  return (
    <AdaptiveSafeAreaView style={[styles.page, { backgroundColor: color }]}>
      {children}
    </AdaptiveSafeAreaView>
  );
}

const slideStack = <Stack screenOptions={{ ...stackOptions, animation: 'slide_from_right' }} />;

export function SlideLayout() {
  return <Page>{slideStack}</Page>;
}

export function BlackSlideLayout() {
  return <Page color="#000">{slideStack}</Page>;
}

export function BackButtonLayout() {
  return (
    <Page>
      {slideStack}
      <UniversalBackButton />
    </Page>
  );
}

/** A ride's screens set their back button apart from the rest of the app's. */
export function ActiveRentalLayout() {
  return (
    <BackButtonProvider>
      <Page>
        <Stack screenOptions={stackOptions} />
      </Page>
    </BackButtonProvider>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
