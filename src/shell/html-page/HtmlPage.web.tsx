import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { HtmlPageComponent } from './HtmlPage.types';
import { readableDocument } from './readableDocument';
import { tellOfScrolling, type ScrollMessage } from './tellOfScrolling';

export const HtmlPage: HtmlPageComponent = ({ title, html, onEndReached }) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const [script] = useState(() => ({
    nonce: crypto.getRandomValues(new Uint32Array(4)).join('-'),
    script: tellOfScrolling("(message => parent.postMessage(message, '*'))"),
  }));
  const asks = !!onEndReached;

  const handleMessage = useEffectEvent(({ source, data }: MessageEvent<string>) => {
    if (source !== frame.current?.contentWindow) return;
    if ((JSON.parse(data) as ScrollMessage).event === 'scrolledToBottom') onEndReached?.();
  });
  useEffect(() => {
    if (!asks) return;
    const listener = (message: MessageEvent<string>) => handleMessage(message);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, [asks]);

  return (
    <iframe
      ref={frame}
      title={title}
      // Never with the app's own origin: the text would get at all that the app keeps.
      sandbox={`allow-popups allow-popups-to-escape-sandbox ${asks ? 'allow-scripts' : ''}`}
      srcDoc={withLinksOutside(readableDocument(html, asks ? script : undefined))}
      style={{ flex: 1, border: 0 }}
    />
  );
};

/** Links to a place in the text itself stay there. Left alone, they would load the app in it. */
function withLinksOutside(text: string) {
  const page = new DOMParser().parseFromString(text, 'text/html');
  // Those in drawings, too, which `page.links` leaves out.
  for (const link of page.querySelectorAll('a, area')) {
    const isPlace = link.getAttribute('href')?.startsWith('#');
    link.setAttribute('target', isPlace ? '_self' : '_blank');
  }
  const base = page.createElement('base');
  base.href = 'about:srcdoc';
  page.head.prepend(base);
  return page.documentElement.outerHTML;
}
