import { Directory, File, Paths } from 'expo-file-system';

import type { PhotoShelf } from './photoShelf.types';

// Not the cache, which the system may clear. The place is looked up each time: on iPhones it moves
// with every update of the app.
const shelf = () => new Directory(Paths.document, 'reported-photos');

export const photoShelf: PhotoShelf = {
  async keep(name, uri) {
    shelf().create({ idempotent: true });
    await new File(uri).copy(new File(shelf(), name));
  },
  async find(name) {
    const { exists, uri } = new File(shelf(), name);
    return exists ? uri : undefined;
  },
  async remove(name) {
    new File(shelf(), name).delete();
  },
  async clear() {
    if (shelf().exists) shelf().delete();
  },
};
