import { StatusBar } from 'expo-status-bar';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { Modal, StyleSheet, View } from 'react-native';

import { CloseButton } from '@/shell/components/CloseButton';

type VideoModalProps = {
  isVisible: boolean;
  onClose: () => void;
  videoSource: string;
  autoPlay?: boolean;
};

/** The video starts once the modal has faded in. */
const PLAY_DELAY_MS = 300;

export default function VideoModal({
  isVisible,
  onClose,
  videoSource,
  autoPlay = true,
}: VideoModalProps) {
  const player = useVideoPlayer(videoSource, newPlayer => {
    // By default, expo-video 57 stops the rider's music for good, and 'duckOthers' leaves it quiet
    // on iPhones: https://github.com/expo/expo/pull/49030
    newPlayer.audioMixingMode = 'mixWithOthers';
  });

  // No `player.pause()` in the cleanup: `useVideoPlayer` releases the player when this component
  // unmounts, and any call after that would crash the app.
  useEffect(() => {
    if (!isVisible) player.pause();
    if (!isVisible || !autoPlay) return;
    const playTimer = setTimeout(() => player.play(), PLAY_DELAY_MS);
    return () => clearTimeout(playTimer);
  }, [isVisible, autoPlay, player]);

  return (
    <Modal
      visible={isVisible}
      transparent
      statusBarTranslucent
      animationType="fade"
      onRequestClose={onClose}
    >
      <StatusBar style="light" />
      <View style={styles.backdrop}>
        <View style={styles.frame}>
          <VideoView player={player} contentFit="contain" style={styles.video} />
          <CloseButton onPress={onClose} style={styles.close} />
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  frame: {
    width: '90%',
    maxWidth: 500,
    paddingTop: 52,
    paddingBottom: 12,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: 'black',
  },
  video: { width: '100%', aspectRatio: 16 / 9 },
  close: { position: 'absolute', top: 4, right: 4, backgroundColor: 'white' },
});
