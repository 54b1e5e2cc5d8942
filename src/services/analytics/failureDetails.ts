/** The failure's message, or the thrown thing as text. */
export function failureText(error: unknown) {
  const { message } = Object(error) as { message?: unknown };
  return typeof message === 'string' && message ? message : String(error);
}

/** What nearly every event about a failure carries. */
export function failureDetails(error: unknown) {
  return { error_message: failureText(error), timestamp: new Date().toISOString() };
}
