import { lazy, type ComponentType } from 'react';

import type { LazyComponent } from './lazyComponent.types';

type Module<Props> = { default: ComponentType<Props> };

/** The `import()` of Expo sets `_result` at once if the module needs no download. */
type Import<Props> = Promise<Module<Props>> & { _result?: Module<Props> };

/** Phones have all modules at hand, so the component renders at once. With `lazy` alone, it would not. */
export const lazyComponent: LazyComponent = <Props extends object>(
  load: () => Promise<Module<Props>>,
) => {
  const LazyFallback = lazy(load);
  return (props: Props) => {
    const imported: Import<Props> = load();
    const Component = imported._result?.default ?? LazyFallback;
    return <Component {...props} />;
  };
};
