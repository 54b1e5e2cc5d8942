import { act, render } from '@testing-library/react-native';
import { useState } from 'react';
import { Linking } from 'react-native';
import type { WebViewProps } from 'react-native-webview';

import { HtmlPage } from './HtmlPage';

const mockView = jest.fn<null, [WebViewProps]>(() => null);
jest.mock('react-native-webview', () => ({ WebView: (props: WebViewProps) => mockView(props) }));

const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

test.each([
  { link: 'about:blank#care', leads: 'on in the text' },
  { link: 'https://velkaro.example/terms', leads: 'outside' },
  { link: 'mailto:help@velkaro.example', leads: 'outside' },
  { link: 'https://video.example/embedded', isTopFrame: false, leads: 'nowhere' },
  { link: 'velkaro://endRental/R1', leads: 'nowhere' },
  { link: 'file:///data/user', leads: 'nowhere' },
])('in a text without scripts, $link leads $leads', ({ link, isTopFrame = true, leads }) => {
  openURL.mockClear();
  render(<HtmlPage title="Legal" html="<p>Ride with care</p>" />);
  const view = mockView.mock.lastCall?.[0];
  const request = { url: link, isTopFrame } as Parameters<
    NonNullable<WebViewProps['onShouldStartLoadWithRequest']>
  >[0];

  expect(view?.javaScriptEnabled).toBe(false);
  expect(view?.onShouldStartLoadWithRequest?.(request)).toBe(leads === 'on in the text');
  expect(openURL.mock.calls).toEqual(leads === 'outside' ? [[link]] : []);
});

test('a text cannot redirect the rider to another page', () => {
  const html = '<META http-equiv="refresh" content="0;url=tel:911"><p>Ride with care</p>';
  render(<HtmlPage title="Legal" html={html} />);
  const { source } = mockView.mock.lastCall?.[0] ?? {};
  expect(source).toEqual({ html: expect.stringContaining('Ride with care') });
  expect(source).toEqual({ html: expect.not.stringMatching(/<meta[^>]*refresh/i) });
});

test('terms report that their end was seen before their pictures have come, and run no script of their own', () => {
  const onEndReached = jest.fn();
  render(<HtmlPage title="Terms" html="<p>Ride with care</p>" onEndReached={onEndReached} />);
  const view = mockView.mock.lastCall?.[0];
  const tell = (data: string) =>
    view?.onMessage?.({ nativeEvent: { data } } as Parameters<typeof view.onMessage>[0]);

  tell('{"event":"scroll","position":640,"documentHeight":2000}');
  tell('no JSON');
  expect(onEndReached).not.toHaveBeenCalled();
  tell('{"event":"scrolledToBottom","scrolled":true}');
  expect(onEndReached).toHaveBeenCalled();
  expect(view?.source).toEqual({
    html: expect.stringMatching(/script-src 'nonce-(\w+)';.*<script nonce="\1">.*Ride with care/s),
  });
});

test.each(['onContentProcessDidTerminate', 'onRenderProcessGone'] as const)(
  'a text is loaded again when the phone has ended its process (%s)',
  tellEnd => {
    let loads = 0;
    mockView.mockImplementation(() => {
      useState(() => (loads += 1));
      return null;
    });
    render(<HtmlPage title="Legal" html="<p>Ride with care</p>" />);
    act(() => mockView.mock.lastCall?.[0][tellEnd]?.({} as never));
    expect(loads).toBe(2);
  },
);
