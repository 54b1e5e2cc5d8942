import { lazy, type ComponentType } from 'react';

import type { LazyPart } from './lazyPart.types';

type PartModule<Props> = { default: ComponentType<Props> };

/**
 * A phone has the whole script at hand, and the bundler's promise brings the part along: to wait for
 * it would only draw the screen twice.
 */
export const lazyPart: LazyPart = <Props extends object>(
  load: () => Promise<PartModule<Props>>,
) => {
  const Later = lazy(load);
  return (props: Props) => {
    const part: Promise<PartModule<Props>> & { _result?: PartModule<Props> } = load();
    const Part = part._result?.default ?? Later;
    return <Part {...props} />;
  };
};
