import { lazy, type ComponentType } from 'react';

import type { LazyPart } from './lazyPart.types';

type PartModule<Props> = { default: ComponentType<Props> };

/** Expo's `import()` hands over in `_result`, at once, what needs no download. */
type Import<Props> = Promise<PartModule<Props>> & { _result?: PartModule<Props> };

/** A phone has the whole script at hand: to wait for a part would only draw the screen twice. */
export const lazyPart: LazyPart = <Props extends object>(
  load: () => Promise<PartModule<Props>>,
) => {
  const Later = lazy(load);
  return (props: Props) => {
    const part: Import<Props> = load();
    const Part = part._result?.default ?? Later;
    return <Part {...props} />;
  };
};
