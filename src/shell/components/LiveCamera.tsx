import { CameraView } from 'expo-camera';
import { ImpactFeedbackStyle } from 'expo-haptics';
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Analytics, failureDetails } from '@/services/analytics';
import { withTimeout } from '@/services/withTimeout';

import { takePhoto } from '../platform/takePhoto';
import { MissingCameraNotice } from './CameraNotice';
import { tapFeedback } from './tapFeedback';
import { TorchSwitch } from './TorchSwitch';

const LONGEST_START_MS = 10_000;
const LONGEST_CAPTURE_MS = 10_000;

/** Since the phone's last photo, whichever screen that was for. */
let failuresSoFar = 0;

type LiveCameraProps = {
  hasTorch: boolean;
  onTorchChange: (hasTorch: boolean) => void;
  onPhoto: (uri: string) => void;
  /** Offered once the camera has failed twice, where no rider may be held up by a broken one. */
  onWithoutPhoto?: () => void;
  /** What lies over the picture. It gets the torch and the shutter, to put them in their place. */
  children: (controls: ReactNode) => ReactNode;
};

export function LiveCamera({
  hasTorch,
  onTorchChange,
  onPhoto,
  onWithoutPhoto,
  children,
}: LiveCameraProps) {
  const camera = useRef<CameraView>(null);
  const [state, setState] = useState<'starting' | 'ready' | 'capturing' | 'missing'>('starting');
  const [failures, setFailures] = useState(failuresSoFar);

  function count(newFailures: number) {
    failuresSoFar = newFailures;
    setFailures(newFailures);
  }

  function fail(next: 'ready' | 'missing') {
    count(failuresSoFar + 1);
    setState(next);
  }

  // Some phones neither start the camera nor say that they cannot.
  const giveUp = useEffectEvent(() => fail('missing'));
  const isStarting = state === 'starting';
  useEffect(() => {
    if (!isStarting) return;
    const timer = setTimeout(() => giveUp(), LONGEST_START_MS);
    return () => clearTimeout(timer);
  }, [isStarting]);

  async function capture() {
    if (state !== 'ready' || !camera.current) return;
    setState('capturing');
    tapFeedback(ImpactFeedbackStyle.Medium);
    try {
      const uri = await withTimeout(takePhoto(camera.current), LONGEST_CAPTURE_MS);
      count(0);
      onPhoto(uri);
    } catch (error) {
      void Analytics.track('Camera Capture Error', failureDetails(error));
      return fail(failures > 0 ? 'missing' : 'ready');
    }
    setState('ready');
  }

  if (state === 'missing') {
    return (
      <MissingCameraNotice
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
        // An iPhone's light goes out as the camera starts: it is lit once that is done.
        enableTorch={hasTorch && !isStarting}
        flash={hasTorch ? 'on' : 'off'}
        onCameraReady={() => setState(now => (now === 'starting' ? 'ready' : now))}
        onMountError={() => fail('missing')}
      />
      {children(
        <View style={styles.controls}>
          <TorchSwitch isOn={hasTorch} onChange={onTorchChange} />
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Take photo"
            disabled={state !== 'ready'}
            onPress={capture}
            style={[styles.shutter, state !== 'ready' && { opacity: 0.7 }]}
          >
            <View style={styles.disc} />
          </Pressable>
          <View style={styles.balance} />
        </View>,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden' },
  controls: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  balance: { width: 48 },
  shutter: {
    width: 72,
    height: 72,
    borderRadius: 36,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.4)',
    // It can be seen before a white wall, too.
    boxShadow: '0 0 6px rgba(0, 0, 0, 0.4)',
  },
  disc: { width: 62, height: 62, borderRadius: 31, backgroundColor: 'white' },
});
