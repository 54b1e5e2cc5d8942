import { useState } from 'react';

/**
 * For what must not be begun again before it is over. A busy phone may deliver both taps of a double
 * tap before it draws the first one's effect, so what is drawn would tell too late.
 */
export function useTurn() {
  const [turn] = useState(createTurn);
  return turn;
}

/** The same action, which ignores calls while it runs. */
export function useOneAtATime<Input extends unknown[]>(action: (...input: Input) => Promise<void>) {
  const turn = useTurn();
  return async (...input: Input) => {
    if (turn.take()) await action(...input).finally(turn.end);
  };
}

function createTurn() {
  let holder: symbol | undefined;
  return {
    /** Nothing while another turn lasts. */
    take: () => (holder ? undefined : (holder = Symbol())),
    isStill: (own: symbol) => holder === own,
    end: () => void (holder = undefined),
  };
}
