import { useEffect, useEffectEvent, useRef } from 'react';

import { END_PX, type HtmlPageComponent } from './HtmlPage.types';
import { readableDocument } from './readableDocument';

export const HtmlPage: HtmlPageComponent = ({ title, html, onEndReached }) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const asks = !!onEndReached;

  const look = useEffectEvent(() => {
    const page = frame.current?.contentDocument?.scrollingElement;
    // An empty one has not been loaded yet.
    if (!page?.querySelector('body > *')) return;
    if (page.scrollHeight - page.scrollTop - page.clientHeight < END_PX) onEndReached?.();
  });

  // A page that may run no scripts tells nobody in every browser that it was scrolled.
  useEffect(() => {
    if (!asks) return;
    const timer = setInterval(look, 250);
    return () => clearInterval(timer);
  }, [asks]);

  return (
    <iframe
      ref={frame}
      title={title}
      // Where the app looks into the text, they share an origin. Without scripts that is no risk.
      sandbox={`allow-popups allow-popups-to-escape-sandbox ${asks ? 'allow-same-origin' : ''}`}
      srcDoc={withLinksOutside(readableDocument(html))}
      style={{ flex: 1, border: 0 }}
    />
  );
};
/** Links to a place in the text itself stay there. Left alone, they would load the app in it. */
function withLinksOutside(text: string) {
  const page = new DOMParser().parseFromString(text, 'text/html');
  for (const link of page.links) {
    link.target = link.getAttribute('href')?.startsWith('#') ? '_self' : '_blank';
  }
  const base = page.createElement('base');
  base.href = 'about:srcdoc';
  page.head.prepend(base);
  return page.documentElement.outerHTML;
}
