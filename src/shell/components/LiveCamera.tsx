import { CameraView } from 'expo-camera';
import { ImpactFeedbackStyle } from 'expo-haptics';
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Analytics, failureDetails } from '@/services/analytics';
import { onReturnToApp } from '@/services/app-state';
import { withTimeout } from '@/services/withTimeout';

import { takePhoto } from '../platform/takePhoto';
import { FailedCameraNotice } from './CameraNotice';
import { tapFeedback } from './tapFeedback';
import { TorchSwitch } from './TorchSwitch';

const START_TIMEOUT_MS = 10_000;
const CAPTURE_TIMEOUT_MS = 10_000;

/** Kept when the screen closes, so that riders whose camera keeps failing can go on without a photo. */
let failuresSinceLastPhoto = 0;

type LiveCameraProps = {
  isTorchOn: boolean;
  onTorchChange: (isTorchOn: boolean) => void;
  onPhoto: (uri: string) => void;
  /** Lets the rider go on without a photo, once the camera has failed twice. */
  onWithoutPhoto?: () => void;
  /** Renders what lies over the live preview. `controls` are the torch and the shutter button. */
  children: (controls: ReactNode) => ReactNode;
};

/**
 * Runs the camera only while riders see it. Behind another screen its torch would stay on, and on Android
 * a second camera would stop it for good.
 */
export function LiveCamera(props: LiveCameraProps) {
  return useIsFocused() && <RunningCamera {...props} />;
}

function RunningCamera({
  isTorchOn,
  onTorchChange,
  onPhoto,
  onWithoutPhoto,
  children,
}: LiveCameraProps) {
  const camera = useRef<CameraView>(null);
  const [state, setState] = useState<'starting' | 'ready' | 'capturing' | 'failed'>('starting');
  const [failures, setFailures] = useState(failuresSinceLastPhoto);

  function setFailureCount(count: number) {
    failuresSinceLastPhoto = count;
    setFailures(count);
  }

  function handleFailure(nextState: 'ready' | 'failed') {
    setFailureCount(failuresSinceLastPhoto + 1);
    setState(nextState);
  }

  // Some phones call neither `onCameraReady` nor `onMountError`.
  const giveUp = useEffectEvent(() => handleFailure('failed'));
  const isStarting = state === 'starting';
  useEffect(() => {
    if (!isStarting) return;
    const startTimer = () => setTimeout(() => giveUp(), START_TIMEOUT_MS);
    let timer = startTimer();
    // Android opens no camera while the phone is locked, and calls overdue timers as soon as it is unlocked.
    const stopListening = onReturnToApp(() => {
      clearTimeout(timer);
      timer = startTimer();
    });
    return () => {
      stopListening();
      clearTimeout(timer);
    };
  }, [isStarting]);

  async function capture() {
    if (state !== 'ready' || !camera.current) return;
    setState('capturing');
    tapFeedback(ImpactFeedbackStyle.Medium);
    let uri: string;
    try {
      uri = await withTimeout(takePhoto(camera.current), CAPTURE_TIMEOUT_MS);
    } catch (error) {
      void Analytics.track('Camera Capture Error', failureDetails(error));
      const hasFailedBefore = failures > 0;
      handleFailure(hasFailedBefore ? 'failed' : 'ready');
      return;
    }
    setFailureCount(0);
    onPhoto(uri);
    setState('ready');
  }

  if (state === 'failed') {
    return (
      <FailedCameraNotice
        onTryAgain={() => setState('starting')}
        onWithoutPhoto={failures > 1 ? onWithoutPhoto : undefined}
      />
    );
  }

  return (
    <View style={styles.screen}>
      <CameraView
        ref={camera}
        style={StyleSheet.absoluteFill}
        // iPhones turn the torch off while the camera starts, so it is turned on only afterwards.
        enableTorch={isTorchOn && !isStarting}
        flash={isTorchOn ? 'on' : 'off'}
        onCameraReady={() => setState(now => (now === 'starting' ? 'ready' : now))}
        onMountError={() => handleFailure('failed')}
      />
      {children(
        <View style={styles.controls}>
          <TorchSwitch isOn={isTorchOn} onChange={onTorchChange} />
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Take photo"
            disabled={state !== 'ready'}
            onPress={capture}
            style={[styles.shutter, state !== 'ready' && { opacity: 0.7 }]}
          >
            <View style={styles.disc} />
          </Pressable>
          <View style={styles.torchCounterweight} />
        </View>,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden' },
  controls: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  // As wide as the torch switch, so that the shutter button is centred.
  torchCounterweight: { width: 48 },
  shutter: {
    width: 72,
    height: 72,
    borderRadius: 36,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.4)',
    // Makes the white button visible in front of a white wall.
    boxShadow: '0 0 6px rgba(0, 0, 0, 0.4)',
  },
  disc: { width: 62, height: 62, borderRadius: 31, backgroundColor: 'white' },
});
