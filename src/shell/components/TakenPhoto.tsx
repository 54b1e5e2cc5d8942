import { Image } from 'expo-image';
import { useState } from 'react';
import { Platform, StyleSheet } from 'react-native';

/**
 * Fills the screen with a photo, as the camera's picture did. One that was taken with the phone held
 * sideways is shown whole: only a fifth of it would be in sight.
 */
export function TakenPhoto({ uri }: { uri?: string }) {
  const [isSideways, setSideways] = useState(false);
  return (
    <Image
      source={uri || null}
      contentFit={isSideways ? 'contain' : 'cover'}
      // Clear of what is asked at the bottom.
      contentPosition={{ top: '25%', left: '50%' }}
      // A computer's camera is wider than high, however it is held.
      onLoad={({ source }) => setSideways(Platform.OS !== 'web' && source.width > source.height)}
      style={StyleSheet.absoluteFill}
    />
  );
}
