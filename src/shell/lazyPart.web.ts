import { lazy } from 'react';

import type { LazyPart } from './lazyPart.types';
import { loadPart } from './loadPart';

/** With React's `lazy` alone, a weak network would put an error in place of the whole app. */
export const lazyPart: LazyPart = load => lazy(() => loadPart(load));
