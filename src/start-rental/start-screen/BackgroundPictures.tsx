import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import type { RentalImage } from '@/catalogue/startRental.types';

const SHOWN_MS = 5_000;
const FADE_MS = 1_000;

/** Pictures that take turns while the rider waits. */
export function BackgroundPictures({ images }: { images: RentalImage[] }) {
  const [turn, setTurn] = useState(0);

  useEffect(() => {
    const timer = setInterval(() => setTurn(earlier => earlier + 1), SHOWN_MS);
    return () => clearInterval(timer);
  }, []);

  return (
    <Image
      source={images[turn % images.length]?.dataImage}
      contentFit="cover"
      transition={FADE_MS}
      style={StyleSheet.absoluteFill}
    />
  );
}
