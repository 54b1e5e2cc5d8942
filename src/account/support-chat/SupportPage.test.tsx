import { render } from '@testing-library/react-native';
import { Linking } from 'react-native';
import type { WebViewProps } from 'react-native-webview';

import { SupportPage } from './SupportPage';

const mockView = jest.fn<null, [WebViewProps]>(() => null);
jest.mock('react-native-webview', () => ({ WebView: (props: WebViewProps) => mockView(props) }));

test('a link in the support chat opens outside the app', () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const ignore = () => {};
  render(
    <SupportPage
      address="https://velkaro.example/support"
      script=""
      onMessage={ignore}
      onLoadStart={ignore}
      onLoadEnd={ignore}
      onError={ignore}
    />,
  );
  const nativeEvent = { targetUrl: 'https://velkaro.example/refunds' };
  const event = { nativeEvent } as Parameters<NonNullable<WebViewProps['onOpenWindow']>>[0];

  mockView.mock.lastCall?.[0].onOpenWindow?.(event);
  expect(openURL).toHaveBeenCalledWith('https://velkaro.example/refunds');
});
