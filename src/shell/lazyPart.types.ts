import type { ComponentType } from 'react';

/** A component that comes with `import()`, so that the first screen need not wait for it. */
export type LazyPart = <Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
) => ComponentType<Props>;
