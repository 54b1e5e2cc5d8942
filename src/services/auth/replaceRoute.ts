import { router, type Href } from 'expo-router';

/** Replaces the current screen after the code that is running now, such as a render, has finished. */
export function replaceRoute(path: Href) {
  setTimeout(() => router.replace(path), 0);
}
