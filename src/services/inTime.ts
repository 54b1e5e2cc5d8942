import { translate } from '@/localisation';

export const LONGEST_WAIT_MS = 30_000;

/**
 * Nobody answered, most likely for want of a network. The message tells the rider so, the cause what
 * really happened.
 */
export class NoAnswer extends Error {
  /** "silence" has taken all the time there was; a "failure" may have come at once. */
  constructor(
    readonly kind: 'silence' | 'failure' = 'failure',
    cause?: unknown,
  ) {
    super(
      translate(
        'werehavingsometroblecommunicatingwithvelkaropleasemakesureyourdeviceisconnectedtotheinternetandtryagain',
      ),
      { cause },
    );
  }
}

export const tookTooLong = () => new Error('This is taking too long. Please try again.');

/**
 * Some phones wait for an answer without end. The rider can try again sooner than that. What was
 * slow may be a camera, a position or a lock: for servers there is `serverInTime`.
 */
export function inTime<Answer>(
  answer: Promise<Answer>,
  longestWaitMs = LONGEST_WAIT_MS,
  lateness = tookTooLong,
) {
  let timer: ReturnType<typeof setTimeout>;
  const tooLate = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(lateness()), longestWaitMs);
  });
  return Promise.race([answer, tooLate]).finally(() => clearTimeout(timer));
}

/** The same for an answer that comes over the network. */
export function serverInTime<Answer>(answer: Promise<Answer>, longestWaitMs?: number) {
  return inTime(answer, longestWaitMs, () => new NoAnswer('silence', 'No answer in time'));
}

/** The missing answer that this failure, or the one behind it, comes from. */
export function noAnswerIn(error: unknown): NoAnswer | undefined {
  if (error instanceof NoAnswer) return error;
  return error instanceof Error ? noAnswerIn(error.cause) : undefined;
}

/** Whether this failure has already taken all the time there was. */
export const wasSilence = (error: unknown) => noAnswerIn(error)?.kind === 'silence';
