import { useState } from 'react';

/**
 * Lets only one run of an action exist at a time. React state would come too late for that: both taps
 * of a double tap may arrive before the first one's change is rendered.
 */
export function useSingleRun() {
  const [singleRun] = useState(createSingleRun);
  return singleRun;
}

/** Returns `action`, but ignores calls while an earlier one still runs. */
export function useOneAtATime<Input extends unknown[]>(action: (...input: Input) => Promise<void>) {
  const singleRun = useSingleRun();
  return async (...input: Input) => {
    if (singleRun.start()) await action(...input).finally(singleRun.end);
  };
}

function createSingleRun() {
  let currentId: symbol | undefined;
  return {
    /** Returns the id of the new run, or undefined while another one lasts. */
    start: () => (currentId ? undefined : (currentId = Symbol())),
    isCurrent: (runId: symbol) => currentId === runId,
    end: () => void (currentId = undefined),
  };
}
