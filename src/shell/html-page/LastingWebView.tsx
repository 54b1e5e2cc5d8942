import { useState } from 'react';
import { WebView, type WebViewProps } from 'react-native-webview';

/**
 * A phone that needs memory ends a page's process while the rider is elsewhere, and the page stays
 * white from then on. This one loads anew.
 */
export function LastingWebView(props: WebViewProps) {
  const [endings, setEndings] = useState(0);
  const loadAnew = () => setEndings(endings + 1);

  return (
    <WebView
      key={endings}
      {...props}
      // The iPhone's word for it, and Android's.
      onContentProcessDidTerminate={loadAnew}
      onRenderProcessGone={loadAnew}
    />
  );
}
