import { Linking } from 'react-native';

/** Opens a web page's link in the browser, the mail app or the phone app. Other links are ignored. */
export function openLinkOutsideApp(url: string) {
  if (/^(https?|mailto|tel):/.test(url)) Linking.openURL(url).catch(() => {});
}
