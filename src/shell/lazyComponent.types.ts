import type { ComponentType } from 'react';

/** Makes a component of a dynamic `import()`, which browsers download when it is first rendered. */
export type LazyComponent = <Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
) => ComponentType<Props>;
