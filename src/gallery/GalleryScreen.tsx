import { lazyComponent } from '@/shell/lazyComponent';

/** Only the people who build the app open it, so only they load its code. */
export const GalleryScreen = lazyComponent(() => import('./Gallery'));
