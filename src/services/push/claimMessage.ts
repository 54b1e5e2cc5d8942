const REPEAT_WINDOW_MS = 3_000;

/** Shared, because two dashboards may be mounted at once, and both get each message. */
const handledAt = new Map<string, number>();

/** True only for the first call with a message or tap. Three seconds later, it can be claimed again. */
export function claimMessage({ id, data }: { id?: string; data: Record<string, unknown> }) {
  const now = Date.now();
  for (const [key, time] of handledAt) {
    if (now - time >= REPEAT_WINDOW_MS) handledAt.delete(key);
  }
  const key = id || JSON.stringify(data);
  if (handledAt.has(key)) return false;
  handledAt.set(key, now);
  return true;
}
