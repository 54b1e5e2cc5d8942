import { translate } from '@/localisation';

export const LONGEST_WAIT_MS = 30_000;

/**
 * The server did not answer, most likely because the phone has no internet. The message tells the
 * rider to check that; `cause` holds the real reason, for analytics.
 */
export class NoAnswerError extends Error {
  /** A "timeout" has used up the whole time limit; a "failure" may have come at once. */
  constructor(
    readonly kind: 'timeout' | 'failure' = 'failure',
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

export const createTimeoutError = () => new Error('This is taking too long. Please try again.');

/**
 * Rejects if the promise takes longer than the limit. For cameras, positions and locks; requests use
 * `withServerTimeout`, whose error tells the rider to check the internet.
 */
export function withTimeout<Answer>(
  answer: Promise<Answer>,
  longestWaitMs = LONGEST_WAIT_MS,
  createError = createTimeoutError,
) {
  let timer: ReturnType<typeof setTimeout>;
  const timeout = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(createError()), longestWaitMs);
  });
  return Promise.race([answer, timeout]).finally(() => clearTimeout(timer));
}

export function withServerTimeout<Answer>(answer: Promise<Answer>, longestWaitMs?: number) {
  return withTimeout(
    answer,
    longestWaitMs,
    () => new NoAnswerError('timeout', 'No answer in time'),
  );
}

export function findNoAnswerError(error: unknown): NoAnswerError | undefined {
  if (error instanceof NoAnswerError) return error;
  return error instanceof Error ? findNoAnswerError(error.cause) : undefined;
}

/** True if the server has used up the time limit: a retry would double the rider's wait. */
export const isServerTimeout = (error: unknown) => findNoAnswerError(error)?.kind === 'timeout';
