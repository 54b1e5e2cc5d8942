import { Directory, File, Paths } from 'expo-file-system';

import type { PhotoShelf } from './photoShelf.types';

// Not the cache, which the system may clear. The place is looked up each time: on iPhones it moves
// with every update of the app.
const shelf = () => new Directory(Paths.document, 'reported-photos');

const WEEK_MS = 604_800_000;

/** The camera and the compression leave all of their files behind: ten megabytes for each photo. */
function clearCamera() {
  // What is newer may still be looked at, or wait for the end of a long rental.
  const aWeekAgo = Date.now() - WEEK_MS;
  for (const name of ['Camera', 'ImageManipulator']) {
    const folder = new Directory(Paths.cache, name);
    for (const file of folder.exists ? folder.list() : []) {
      if (file instanceof File && (file.modificationTime ?? Infinity) < aWeekAgo) file.delete();
    }
  }
}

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
    clearCamera();
  },
  async clear() {
    if (shelf().exists) shelf().delete();
  },
};
