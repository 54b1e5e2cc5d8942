import { Image } from 'expo-image';
import { useState } from 'react';
import { Platform, StyleSheet } from 'react-native';

/**
 * Fills the screen with the photo, like the camera preview before it. A landscape photo is shown whole,
 * because cropping would hide most of it.
 */
export function TakenPhoto({ uri }: { uri?: string }) {
  const [isLandscape, setLandscape] = useState(false);
  return (
    <Image
      source={uri || null}
      contentFit={isLandscape ? 'contain' : 'cover'}
      // Places the photo higher, so that the question at the bottom does not cover it.
      contentPosition={{ top: '25%', left: '50%' }}
      // A computer's camera takes only landscape photos. They fill the screen anyway.
      onLoad={({ source }) => setLandscape(Platform.OS !== 'web' && source.width > source.height)}
      style={StyleSheet.absoluteFill}
    />
  );
}
