import type { ShouldStartLoadRequest } from 'react-native-webview/lib/WebViewTypes';

import { Analytics, failureDetails } from '@/services/analytics';

import { openOutside } from '../links/openOutside';
import type { HtmlPageComponent } from './HtmlPage.types';
import { LastingWebView } from './LastingWebView';
import { readableDocument } from './readableDocument';
import { tellOfScrolling, type ScrollMessage } from './tellOfScrolling';

export const HtmlPage: HtmlPageComponent = ({ title, html, onEndReached }) => (
  <LastingWebView
    accessibilityLabel={title}
    source={{ html: readableDocument(html) }}
    // The document itself forbids all scripts; only the app's own one gets past that.
    javaScriptEnabled={!!onEndReached}
    injectedJavaScript={onEndReached && tellOfScrolling('ReactNativeWebView.postMessage')}
    onMessage={({ nativeEvent }) => isEnd(nativeEvent.data) && onEndReached?.()}
    domStorageEnabled={false}
    originWhitelist={['*']}
    setSupportMultipleWindows={false}
    onShouldStartLoadWithRequest={staysHere}
  />
);

function isEnd(message: string) {
  try {
    return (JSON.parse(message) as ScrollMessage).event === 'scrolledToBottom';
  } catch (error) {
    void Analytics.track('Legal WebView Parse Error', failureDetails(error));
    return false;
  }
}

/** The text itself and places in it. Anything else that the rider taps is for another app. */
function staysHere({ url, isTopFrame }: ShouldStartLoadRequest) {
  if (url.startsWith('about:')) return true;
  // Android does not tell of frames.
  if (isTopFrame !== false) openOutside(url);
  return false;
}
