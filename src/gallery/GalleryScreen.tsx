import { lazyComponent } from '@/shell/lazyComponent';

/** Lazy, since only the people who build the app open the gallery. */
export const GalleryScreen = lazyComponent(() => import('./Gallery'));
