import type { ShouldStartLoadRequest } from 'react-native-webview/lib/WebViewTypes';

import { Analytics, failureDetails } from '@/services/analytics';

import { openLinkOutsideApp } from '../links/openLinkOutsideApp';
import type { HtmlPageComponent } from './HtmlPage.types';
import { ReloadingWebView } from './ReloadingWebView';
import { scrollReporterScript, type ScrollMessage } from './scrollReporterScript';
import { toSafeDocument } from './toSafeDocument';

/** Part of the document: Android injects scripts only once all pictures have loaded, or have timed out. */
const scrollReporter = {
  nonce: Math.random().toString(36).slice(2),
  script: scrollReporterScript('ReactNativeWebView.postMessage'),
};

export const HtmlPage: HtmlPageComponent = ({ title, html, onEndReached }) => (
  <ReloadingWebView
    accessibilityLabel={title}
    source={{ html: toSafeDocument(html, onEndReached && scrollReporter) }}
    javaScriptEnabled={!!onEndReached}
    onMessage={({ nativeEvent }) => isAtBottom(nativeEvent.data) && onEndReached?.()}
    domStorageEnabled={false}
    originWhitelist={['*']}
    setSupportMultipleWindows={false}
    onShouldStartLoadWithRequest={shouldLoadInPage}
  />
);

function isAtBottom(message: string) {
  try {
    return (JSON.parse(message) as ScrollMessage).event === 'scrolledToBottom';
  } catch (error) {
    void Analytics.track('Legal WebView Parse Error', failureDetails(error));
    return false;
  }
}

/** Loads only the document itself and anchors in it. Other links open outside the app. */
function shouldLoadInPage({ url, isTopFrame }: ShouldStartLoadRequest) {
  if (url.startsWith('about:')) return true;
  // False if an embedded frame loads something: then no link was pressed. Always undefined on Android.
  if (isTopFrame !== false) openLinkOutsideApp(url);
  return false;
}
