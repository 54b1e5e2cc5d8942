import type { PhotoFiles } from './photoFiles.types';

const CACHE_NAME = 'reported-photos';
const urlOf = (name: string) => `/${CACHE_NAME}/${name}`;

export const photoFiles: PhotoFiles = {
  async add(name, uri) {
    const cache = await caches.open(CACHE_NAME);
    await cache.put(urlOf(name), await fetch(uri));
  },
  async find(name) {
    const cache = await caches.open(CACHE_NAME);
    const photo = await cache.match(urlOf(name));
    return photo && URL.createObjectURL(await photo.blob());
  },
  async remove(name) {
    const cache = await caches.open(CACHE_NAME);
    await cache.delete(urlOf(name));
  },
  async clear() {
    await caches.delete(CACHE_NAME);
  },
};
