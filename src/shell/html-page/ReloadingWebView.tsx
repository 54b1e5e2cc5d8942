import { useState } from 'react';
import { WebView, type WebViewProps } from 'react-native-webview';

/**
 * Loads its page again when the phone has ended the page's process to free memory. A plain `WebView`
 * would stay white.
 */
export function ReloadingWebView(props: WebViewProps) {
  const [reloadCount, setReloadCount] = useState(0);
  const reload = () => setReloadCount(reloadCount + 1);

  return (
    <WebView
      key={reloadCount}
      {...props}
      // iPhones call the first one, Android the second.
      onContentProcessDidTerminate={reload}
      onRenderProcessGone={reload}
    />
  );
}
