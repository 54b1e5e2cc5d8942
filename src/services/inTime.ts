import { translate } from '@/localisation';

export const LONGEST_WAIT_MS = 30_000;

/** Nobody answered, most likely for want of a network. The message tells the rider so. */
export class NoAnswer extends Error {
  constructor() {
    super(
      translate(
        'werehavingsometroblecommunicatingwithvelkaropleasemakesureyourdeviceisconnectedtotheinternetandtryagain',
      ),
    );
  }
}

/** Some phones wait for an answer without end. The rider can try again sooner than that. */
export function inTime<Answer>(
  answer: Promise<Answer>,
  longestWaitMs = LONGEST_WAIT_MS,
  lateness = (): Error => new NoAnswer(),
) {
  let timer: ReturnType<typeof setTimeout>;
  const tooLate = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(lateness()), longestWaitMs);
  });
  return Promise.race([answer, tooLate]).finally(() => clearTimeout(timer));
}
