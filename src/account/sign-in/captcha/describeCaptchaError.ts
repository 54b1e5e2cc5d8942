/** Collects details for analytics from an error of any type. Never throws. */
export function describeCaptchaError(error: unknown) {
  const details: Record<string, unknown> = { type: typeof error };
  try {
    details.raw = String(error);
    if (typeof error === 'object' && error) {
      details.keys = Object.keys(error);
      for (const name of ['message', 'code', 'nativeEvent']) {
        if (name in error) details[name] = (error as Record<string, unknown>)[name];
      }
    }
  } catch (failure) {
    details.loggingError = String(failure);
  }
  return details;
}
