import { ReloadingWebView } from '@/shell/html-page/ReloadingWebView';
import { openLinkOutsideApp } from '@/shell/links/openLinkOutsideApp';

import type { SupportPageComponent } from './SupportPage.types';

export const SupportPage: SupportPageComponent = ({
  address,
  script,
  onMessage,
  onLoadStart,
  onLoadEnd,
  onError,
}) => (
  <ReloadingWebView
    source={{ uri: address }}
    injectedJavaScript={script}
    domStorageEnabled
    allowsInlineMediaPlayback
    mediaPlaybackRequiresUserAction={false}
    startInLoadingState
    // Without this, an iPhone would replace the chat with the page that a link in it opens.
    onOpenWindow={({ nativeEvent }) => openLinkOutsideApp(nativeEvent.targetUrl)}
    onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
    onLoadStart={onLoadStart}
    onLoadEnd={onLoadEnd}
    onError={({ nativeEvent }) => onError(nativeEvent.description || JSON.stringify(nativeEvent))}
  />
);
