import { Image } from 'expo-image';
import { useState } from 'react';
import { Platform, StyleSheet } from 'react-native';

/**
 * Fills the screen with a photo, as the camera's picture did. A landscape photo is shown whole instead,
 * since only a fifth of it would be visible.
 */
export function TakenPhoto({ uri }: { uri?: string }) {
  const [isLandscape, setLandscape] = useState(false);
  return (
    <Image
      source={uri || null}
      contentFit={isLandscape ? 'contain' : 'cover'}
      // Above the question at the bottom of the screen.
      contentPosition={{ top: '25%', left: '50%' }}
      // Photos of a computer's camera are always landscape, and fill the screen nevertheless.
      onLoad={({ source }) => setLandscape(Platform.OS !== 'web' && source.width > source.height)}
      style={StyleSheet.absoluteFill}
    />
  );
}
