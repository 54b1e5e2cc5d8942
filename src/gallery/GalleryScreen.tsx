import { lazyPart } from '@/shell/lazyPart';

/** Only the people who build the app open it, so only they load its code. */
export const GalleryScreen = lazyPart(() => import('./Gallery'));
