import { Platform } from 'react-native';

/** Spread into an animation's config: phones then run it on their UI thread, browsers cannot. */
export const nativeDriver = { useNativeDriver: Platform.OS !== 'web' };
