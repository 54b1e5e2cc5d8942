/** The failure's message, or the thrown thing as text. */
export function failureText(error: unknown) {
  return (error instanceof Error && error.message) || String(error);
}

/** What nearly every event about a failure carries. */
export function failureDetails(error: unknown) {
  return { error_message: failureText(error), timestamp: new Date().toISOString() };
}
