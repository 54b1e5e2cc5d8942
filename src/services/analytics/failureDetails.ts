import { noAnswerIn } from '@/services/inTime';

/**
 * For analytics: the failure's message, or the thrown thing as text. Where no answer came it is the
 * network's own word, not the rider's.
 */
export function failureText(error: unknown) {
  const failure = noAnswerIn(error)?.cause ?? error;
  const { message } = Object(failure) as { message?: unknown };
  const text = typeof message === 'string' && message ? message : String(failure);
  // What an address asks for holds the rider's number and token.
  return text.replace(/\?\S+/g, '?…');
}

/** What nearly every event about a failure carries. */
export function failureDetails(error: unknown) {
  return { error_message: failureText(error), timestamp: new Date().toISOString() };
}
