import { LastingWebView } from '@/shell/html-page/LastingWebView';
import { openOutside } from '@/shell/links/openOutside';

import type { SupportPageComponent } from './SupportPage.types';

export const SupportPage: SupportPageComponent = ({
  address,
  script,
  onMessage,
  onLoadStart,
  onLoadEnd,
  onError,
}) => (
  <LastingWebView
    source={{ uri: address }}
    injectedJavaScript={script}
    domStorageEnabled
    allowsInlineMediaPlayback
    mediaPlaybackRequiresUserAction={false}
    startInLoadingState
    // Without this, an iPhone would replace the chat with the page that a link in it opens.
    onOpenWindow={({ nativeEvent }) => openOutside(nativeEvent.targetUrl)}
    onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
    onLoadStart={onLoadStart}
    onLoadEnd={onLoadEnd}
    onError={({ nativeEvent }) => onError(nativeEvent.description || JSON.stringify(nativeEvent))}
  />
);
