import { Linking } from 'react-native';

/** Opens a link from a web page outside the app: only what is meant for riders, never other apps. */
export function openOutside(url: string) {
  if (/^(https?|mailto|tel):/.test(url)) Linking.openURL(url).catch(() => {});
}
