import type { HtmlPageComponent } from './HtmlPage.types';
import { readableDocument } from './readableDocument';

export const HtmlPage: HtmlPageComponent = ({ title, html }) => (
  <iframe
    title={title}
    sandbox="allow-popups allow-popups-to-escape-sandbox"
    srcDoc={withLinksOutside(readableDocument(html))}
    style={{ flex: 1, border: 0 }}
  />
);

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
