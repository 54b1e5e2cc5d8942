import './phone-frame/phoneFrame';
import { Stack } from 'expo-router';
import * as SplashScreen from 'expo-splash-screen';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useLayoutEffect } from 'react';

import { reportClosedScreens } from '@/services/app-state';

import { AfterFirstRender } from './AfterFirstRender';
import { CrashBoundary } from './crash-reporter/CrashBoundary';
import { crashReporter } from './crash-reporter/crashReporter';
import { withDoubleTapGuard } from './DoubleTapGuard';
import { useRegisterNavigation } from './goHome';
import { lazyComponent } from './lazyComponent';
import { launch } from './links/routeForIncomingLink';
import { InitialIntentHandler } from './links/useInitialIntent';
import { Provider } from './Provider';
import { installUpdate } from './start/installUpdate';
import { loadAppFonts } from './start/loadAppFonts';
import { updateService } from './start/updateService';
import { useRestartIfNeeded } from './start/useRestartIfNeeded';
import { ForceUpdateBlocker } from './update-gate/ForceUpdateBlocker';

const ToastHost = lazyComponent(() => import('./ToastHost'));

crashReporter.start();
void SplashScreen.preventAutoHideAsync();
loadAppFonts();

let isUpdateCheckOver = false;
const updateCheck = installUpdate(updateService).then(() => {
  isUpdateCheckOver = true;
});

export function RootLayout() {
  useRestartIfNeeded();
  useRegisterNavigation();
  useEffect(() => reportClosedScreens, []);

  // A layout effect hides the splash screen without waiting for the slow effects of the first screen.
  useLayoutEffect(() => {
    if (isUpdateCheckOver) SplashScreen.hide();
    else void updateCheck.then(SplashScreen.hide);
  }, []);

  return (
    <CrashBoundary>
      <Provider>
        <StatusBar style="auto" />
        <Stack
          initialRouteName={launch.group}
          screenLayout={withDoubleTapGuard}
          screenOptions={{
            headerShown: false,
            // Otherwise a swipe anywhere on a page would go back, and lose what was chosen or typed.
            fullScreenGestureEnabled: false,
            contentStyle: { backgroundColor: 'white' },
          }}
        >
          <Stack.Screen name="index" />
          <Stack.Screen name="vexo" />
          <Stack.Screen name="(auth)" />
          <Stack.Screen name="(dashboard)" />
          {/* A swipe would close all membership screens at once, and lose what was typed. */}
          <Stack.Screen name="membership" options={{ gestureEnabled: false }} />
        </Stack>
        <InitialIntentHandler />
        <AfterFirstRender>
          <ForceUpdateBlocker />
        </AfterFirstRender>
        <AfterFirstRender>
          <ToastHost isBehindAll />
        </AfterFirstRender>
      </Provider>
    </CrashBoundary>
  );
}
