import { findNoAnswerError } from '@/services/withTimeout';

/**
 * The error's message, for analytics. A `NoAnswerError` is replaced by its cause, because its own
 * message only asks the rider to check the internet.
 */
export function failureText(error: unknown) {
  const reason = findNoAnswerError(error)?.cause ?? error;
  const { message } = Object(reason) as { message?: unknown };
  return typeof message === 'string' && message ? message : String(reason);
}

/** The properties that nearly all events about failures have. */
export function failureDetails(error: unknown) {
  return { error_message: failureText(error), timestamp: new Date().toISOString() };
}
