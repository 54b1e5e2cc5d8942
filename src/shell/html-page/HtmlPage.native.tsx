import { WebView } from 'react-native-webview';
import type { ShouldStartLoadRequest } from 'react-native-webview/lib/WebViewTypes';

import { openOutside } from '../links/openOutside';
import type { HtmlPageComponent } from './HtmlPage.types';
import { readableDocument } from './readableDocument';

export const HtmlPage: HtmlPageComponent = ({ title, html }) => (
  <WebView
    accessibilityLabel={title}
    source={{ html: readableDocument(html) }}
    javaScriptEnabled={false}
    domStorageEnabled={false}
    originWhitelist={['*']}
    setSupportMultipleWindows={false}
    onShouldStartLoadWithRequest={staysHere}
  />
);

/** The text itself and places in it. Anything else that the rider taps is for another app. */
function staysHere({ url, isTopFrame }: ShouldStartLoadRequest) {
  if (url.startsWith('about:')) return true;
  // Android does not tell of frames.
  if (isTopFrame !== false) openOutside(url);
  return false;
}
