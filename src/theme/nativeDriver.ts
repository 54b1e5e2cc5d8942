import { Platform } from 'react-native';

/** Leaves an animation to the phone's drawing thread. Browsers have none to leave it to. */
export const nativeDriver = { useNativeDriver: Platform.OS !== 'web' };
