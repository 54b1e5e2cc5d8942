import { Platform } from 'react-native';

/** Spread this into an animation's config to run it on the phone's UI thread. Browsers cannot. */
export const nativeDriver = { useNativeDriver: Platform.OS !== 'web' };
