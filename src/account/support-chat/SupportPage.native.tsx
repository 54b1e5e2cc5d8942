import { WebView } from 'react-native-webview';

import type { SupportPageComponent } from './SupportPage.types';

export const SupportPage: SupportPageComponent = ({
  address,
  script,
  onMessage,
  onLoadStart,
  onLoadEnd,
  onError,
}) => (
  <WebView
    source={{ uri: address }}
    injectedJavaScript={script}
    domStorageEnabled
    allowsInlineMediaPlayback
    mediaPlaybackRequiresUserAction={false}
    startInLoadingState
    onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
    onLoadStart={onLoadStart}
    onLoadEnd={onLoadEnd}
    onError={({ nativeEvent }) => onError(nativeEvent.description || JSON.stringify(nativeEvent))}
  />
);
