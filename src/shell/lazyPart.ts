import { lazy, type ComponentType } from 'react';

import { loadPart } from './loadPart';

/**
 * React's `lazy`, for a part of the app that a browser downloads. React alone would put an error in
 * place of the whole app when the network is weak.
 */
export const lazyPart = <Props>(load: () => Promise<{ default: ComponentType<Props> }>) =>
  lazy(() => loadPart(load));
