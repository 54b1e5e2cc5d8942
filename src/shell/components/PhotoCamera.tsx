import { CameraView } from 'expo-camera';
import { ImpactFeedbackStyle } from 'expo-haptics';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Analytics, failureDetails } from '@/services/analytics';
import { inTime } from '@/services/inTime';
import { Text } from '@/theme';

import { takePhoto } from '../platform/takePhoto';
import { MissingCameraNotice } from './CameraNotice';
import { tapFeedback } from './tapFeedback';
import { TorchSwitch } from './TorchSwitch';

const LONGEST_CAPTURE_MS = 10_000;

type PhotoCameraProps = {
  instructionText: string;
  confirmationText: string;
  hasTorch: boolean;
  onTorchChange: (hasTorch: boolean) => void;
  onPhoto: (uri: string) => void;
};

export function PhotoCamera({
  instructionText,
  confirmationText,
  hasTorch,
  onTorchChange,
  onPhoto,
}: PhotoCameraProps) {
  const { bottom } = useSafeAreaInsets();
  const camera = useRef<CameraView>(null);
  const [state, setState] = useState<'starting' | 'ready' | 'capturing' | 'missing'>('starting');

  async function capture() {
    if (state !== 'ready' || !camera.current) return;
    setState('capturing');
    tapFeedback(ImpactFeedbackStyle.Medium);
    try {
      const uri = await inTime(takePhoto(camera.current), LONGEST_CAPTURE_MS);
      if (uri) onPhoto(uri);
    } catch (error) {
      void Analytics.track('Camera Capture Error', failureDetails(error));
    }
    setState('ready');
  }

  if (state === 'missing') {
    return <MissingCameraNotice onTryAgain={() => setState('starting')} />;
  }

  return (
    <View style={styles.screen}>
      <CameraView
        ref={camera}
        style={StyleSheet.absoluteFill}
        enableTorch={hasTorch}
        flash={hasTorch ? 'on' : 'off'}
        onCameraReady={() => setState(now => (now === 'starting' ? 'ready' : now))}
        onMountError={() => setState('missing')}
      />
      <View style={styles.guide}>
        <Text
          color="white"
          fontFamily="MontserratSemiBold"
          fontSize={16}
          textAlign="center"
          style={styles.instruction}
        >
          {instructionText}
        </Text>
        <View style={styles.frame} />
      </View>
      <View style={[styles.controls, { paddingBottom: bottom || 20 }]}>
        <Text
          color="white"
          fontFamily="MontserratSemiBold"
          fontSize={15}
          textAlign="center"
          numberOfLines={2}
          adjustsFontSizeToFit
        >
          {confirmationText}
        </Text>
        <View style={styles.buttons}>
          <TorchSwitch isOn={hasTorch} onChange={onTorchChange} />
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Take photo"
            disabled={state === 'capturing'}
            onPress={capture}
            style={[styles.shutter, state === 'capturing' && { opacity: 0.7 }]}
          >
            <View style={styles.disc} />
          </Pressable>
          <View style={styles.balance} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden' },
  // Reaches over the top edge, so that its middle lies above that of the screen.
  guide: {
    position: 'absolute',
    top: '-15%',
    bottom: 0,
    left: '5%',
    right: '5%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    pointerEvents: 'none',
  },
  instruction: {
    // Clear of the back button, however large the text is.
    marginHorizontal: 42,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  frame: {
    width: '100%',
    height: '40%',
    borderWidth: 2,
    borderRadius: 8,
    borderColor: 'rgba(255, 255, 255, 0.7)',
  },
  controls: {
    gap: 16,
    paddingTop: 16,
    paddingHorizontal: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  balance: { width: 48 },
  shutter: {
    width: 72,
    height: 72,
    borderRadius: 36,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.4)',
  },
  disc: { width: 62, height: 62, borderRadius: 31, backgroundColor: 'white' },
});
