import { WebView } from 'react-native-webview';
import type { ShouldStartLoadRequest } from 'react-native-webview/lib/WebViewTypes';

import { Analytics, failureDetails } from '@/services/analytics';

import { openOutside } from '../links/openOutside';
import { END_PX, type HtmlPageComponent } from './HtmlPage.types';
import { readableDocument } from './readableDocument';

export const HtmlPage: HtmlPageComponent = ({ title, html, onEndReached }) => (
  <WebView
    accessibilityLabel={title}
    source={{ html: readableDocument(html) }}
    // The document itself forbids all scripts; only the app's own one gets past that.
    javaScriptEnabled={!!onEndReached}
    injectedJavaScript={onEndReached && tellOfScrolling}
    onMessage={({ nativeEvent }) => isEnd(nativeEvent.data) && onEndReached?.()}
    domStorageEnabled={false}
    originWhitelist={['*']}
    setSupportMultipleWindows={false}
    onShouldStartLoadWithRequest={staysHere}
  />
);

type ScrollMessage =
  | { event: 'scrolledToBottom'; scrolled: true }
  | { event: 'scroll'; position: number; documentHeight: number };

const tellOfScrolling = `(() => {
  const tell = () => {
    const position = scrollY + innerHeight;
    const documentHeight = document.documentElement.scrollHeight;
    ReactNativeWebView.postMessage(JSON.stringify(
      documentHeight - position < ${END_PX}
        ? { event: 'scrolledToBottom', scrolled: true }
        : { event: 'scroll', position, documentHeight }
    ));
  };
  document.addEventListener('scroll', tell);
  setTimeout(tell, 500);
})(); true`;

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
