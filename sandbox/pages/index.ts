import { FileAnswer } from '../context';
import { captchaPage } from './captcha';
import type { Html } from './html';
import { drawMapTile } from './mapTile';
import { type PageRequest, startPage } from './start';
import { storePage } from './store';
import { supportChatPage } from './supportChat';

const pages: Record<string, (request: PageRequest) => Html> = {
  '/': startPage,
  '/captcha': captchaPage,
  '/support-chat': supportChatPage,
  '/store/update': () => storePage('Get the newest version', 'Update'),
  '/store/review': () => storePage('Tell others how you like it', 'Write a review'),
};

/** Returns a function that draws the page or the map tile at this path, if there is one. */
export function findPage(path: string) {
  const tile = /^\/map\/(\d+)\/(\d+)\/(\d+)\.svg$/.exec(path);
  if (tile) {
    const [zoom = 0, column = 0, row = 0] = tile.slice(1).map(Number);
    return () => new FileAnswer('image/svg+xml', drawMapTile(zoom, column, row));
  }

  const page = Object.hasOwn(pages, path) ? pages[path] : undefined;
  return page && ((request: PageRequest) => new FileAnswer(HTML, page(request).text));
}

const HTML = 'text/html; charset=utf-8';
