import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import type { RentalImage } from '@/catalogue/startRental.types';
import { nativeDriver } from '@/theme';

const SHOWN_MS = 5_000;
const FADE_MS = 1_000;

/** Shows the pictures in turn while the rider waits, and fades to black between them. */
export function BackgroundPictures({ images }: { images: RentalImage[] }) {
  const [turn, setTurn] = useState(0);
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: FADE_MS, ...nativeDriver });
    const timer = setInterval(() => {
      setTurn(earlier => earlier + 1);
      Animated.sequence([fade(0), fade(1)]).start();
    }, SHOWN_MS);
    return () => clearInterval(timer);
  }, [opacity]);

  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
      <Image
        source={images[turn % images.length]?.dataImage}
        contentFit="cover"
        transition={FADE_MS}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}
