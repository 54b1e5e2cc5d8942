import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { HtmlPageComponent } from './HtmlPage.types';
import { scrollReporterScript, type ScrollMessage } from './scrollReporterScript';
import { toSafeDocument } from './toSafeDocument';

export const HtmlPage: HtmlPageComponent = ({ title, html, onEndReached }) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const [scrollReporter] = useState(() => ({
    nonce: crypto.getRandomValues(new Uint32Array(4)).join('-'),
    script: scrollReporterScript("(message => parent.postMessage(message, '*'))"),
  }));
  const needsScript = !!onEndReached;

  const handleMessage = useEffectEvent(({ source, data }: MessageEvent<string>) => {
    if (source !== frame.current?.contentWindow) return;
    if ((JSON.parse(data) as ScrollMessage).event === 'scrolledToBottom') onEndReached?.();
  });
  useEffect(() => {
    if (!needsScript) return;
    const listener = (message: MessageEvent<string>) => handleMessage(message);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, [needsScript]);

  return (
    <iframe
      ref={frame}
      title={title}
      // Never add `allow-same-origin`: the text could then read the app's data.
      sandbox={`allow-popups allow-popups-to-escape-sandbox ${needsScript ? 'allow-scripts' : ''}`}
      srcDoc={withLinksInNewTabs(toSafeDocument(html, needsScript ? scrollReporter : undefined))}
      style={{ flex: 1, border: 0 }}
    />
  );
};

/** Anchors scroll within the document, and all other links open a new tab. */
function withLinksInNewTabs(html: string) {
  const page = new DOMParser().parseFromString(html, 'text/html');
  // Not `page.links`, which leaves out the links in SVG drawings.
  for (const link of page.querySelectorAll('a, area')) {
    const isAnchor = link.getAttribute('href')?.startsWith('#');
    link.setAttribute('target', isAnchor ? '_self' : '_blank');
  }
  // Otherwise an anchor would load the app's own address into the frame.
  const base = page.createElement('base');
  base.href = 'about:srcdoc';
  page.head.prepend(base);
  return page.documentElement.outerHTML;
}
