import { Directory, File, Paths } from 'expo-file-system';

import type { PhotoFiles } from './photoFiles.types';

// Not in the cache, which the phone may clear. Reports store only a photo's name: on iPhones, this path
// changes with each update of the app.
const folder = () => new Directory(Paths.document, 'reported-photos');

const WEEK_MS = 604_800_000;

/** expo-camera 57 and expo-image-manipulator 57 never delete their files, about 10 MB for each photo. */
function clearOldCameraFiles() {
  // Newer photos may still be on screen, or belong to a long rental.
  const aWeekAgo = Date.now() - WEEK_MS;
  for (const name of ['Camera', 'ImageManipulator']) {
    const cache = new Directory(Paths.cache, name);
    for (const file of cache.exists ? cache.list() : []) {
      if (file instanceof File && (file.modificationTime ?? Infinity) < aWeekAgo) file.delete();
    }
  }
}

export const photoFiles: PhotoFiles = {
  async add(name, uri) {
    folder().create({ idempotent: true });
    await new File(uri).copy(new File(folder(), name));
  },
  async find(name) {
    const { exists, uri } = new File(folder(), name);
    return exists ? uri : undefined;
  },
  async remove(name) {
    new File(folder(), name).delete();
    clearOldCameraFiles();
  },
  async clear() {
    if (folder().exists) folder().delete();
  },
};
