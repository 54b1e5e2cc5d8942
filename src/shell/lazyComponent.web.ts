import { lazy } from 'react';

import type { LazyComponent } from './lazyComponent.types';
import { loadWithRetry } from './loadWithRetry';

/** With React's `lazy` alone, one failed download would crash the whole app. */
export const lazyComponent: LazyComponent = load => lazy(() => loadWithRetry(load));
