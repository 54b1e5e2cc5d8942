import { router, type Href } from 'expo-router';

/** Replaces the current screen once the work that is running now, a render included, is done. */
export function replaceRoute(path: Href) {
  setTimeout(() => router.replace(path), 0);
}
