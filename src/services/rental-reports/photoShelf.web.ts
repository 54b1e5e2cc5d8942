import type { PhotoShelf } from './photoShelf.types';

const NAME = 'reported-photos';
const addressOf = (name: string) => `/${NAME}/${name}`;

export const photoShelf: PhotoShelf = {
  async keep(name, uri) {
    const shelf = await caches.open(NAME);
    await shelf.put(addressOf(name), await fetch(uri));
  },
  async find(name) {
    const shelf = await caches.open(NAME);
    const photo = await shelf.match(addressOf(name));
    return photo && URL.createObjectURL(await photo.blob());
  },
  async remove(name) {
    const shelf = await caches.open(NAME);
    await shelf.delete(addressOf(name));
  },
  async clear() {
    await caches.delete(NAME);
  },
};
