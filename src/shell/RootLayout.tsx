import './phone-frame/phoneFrame';
import { Stack } from 'expo-router';
import * as SplashScreen from 'expo-splash-screen';
import { StatusBar } from 'expo-status-bar';
import { useLayoutEffect } from 'react';

import { CrashBoundary } from './crash-reporter/CrashBoundary';
import { crashReporter } from './crash-reporter/crashReporter';
import { useWaysHome } from './goHome';
import { lazyPart } from './lazyPart';
import { launch } from './links/openFromOutside';
import { InitialIntentHandler } from './links/useInitialIntent';
import { newScreenLayout } from './NewScreen';
import { OnceDrawn } from './OnceDrawn';
import { Provider } from './Provider';
import { installUpdate } from './start/installUpdate';
import { loadAppFonts } from './start/loadAppFonts';
import { updateService } from './start/updateService';
import { useFreshStart } from './start/useFreshStart';
import { ForceUpdateBlocker } from './update-gate/ForceUpdateBlocker';

const ToastHost = lazyPart(() => import('./ToastHost'));

crashReporter.start();
void SplashScreen.preventAutoHideAsync();
loadAppFonts();

let isUpdateSettled = false;
const updated = installUpdate(updateService).then(() => {
  isUpdateSettled = true;
});

export function RootLayout() {
  useFreshStart();
  useWaysHome();

  // As soon as the first screen is drawn: what its effects begin need not come before it is seen.
  useLayoutEffect(() => {
    if (isUpdateSettled) SplashScreen.hide();
    else void updated.then(SplashScreen.hide);
  }, []);

  return (
    <CrashBoundary>
      <Provider>
        <StatusBar style="auto" />
        <Stack
          initialRouteName={launch.group}
          screenLayout={newScreenLayout}
          screenOptions={{
            headerShown: false,
            // A swipe in the midst of a page would go back as well, and lose what was chosen or typed.
            fullScreenGestureEnabled: false,
            contentStyle: { backgroundColor: 'white' },
          }}
        >
          <Stack.Screen name="index" />
          <Stack.Screen name="vexo" />
          <Stack.Screen name="(auth)" />
          <Stack.Screen name="(dashboard)" />
          {/* A swipe here would leave all of its pages at once, with whatever was typed. */}
          <Stack.Screen name="membership" options={{ gestureEnabled: false }} />
        </Stack>
        <InitialIntentHandler />
        <OnceDrawn>
          <ForceUpdateBlocker />
        </OnceDrawn>
        <OnceDrawn>
          <ToastHost isBehindAll />
        </OnceDrawn>
      </Provider>
    </CrashBoundary>
  );
}
