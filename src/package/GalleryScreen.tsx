import { lazy } from 'react';

/** Only the people who build the app open it, so only they load its code. */
export const GalleryScreen = lazy(() => import('./Gallery'));
