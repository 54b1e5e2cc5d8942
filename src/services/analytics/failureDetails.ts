import { noAnswerIn } from '@/services/inTime';

/**
 * For analytics: the failure's message, or the thrown thing as text. Where no answer came, it says why;
 * riders read what to do.
 */
export function failureText(error: unknown) {
  const failure = noAnswerIn(error)?.cause ?? error;
  const { message } = Object(failure) as { message?: unknown };
  return typeof message === 'string' && message ? message : String(failure);
}

/** What nearly every event about a failure carries. */
export function failureDetails(error: unknown) {
  return { error_message: failureText(error), timestamp: new Date().toISOString() };
}
