const REPEAT_WINDOW_MS = 3_000;

/** Shared, because two dashboards may be mounted at once, and both get each message. */
const handledAt = new Map<string, number>();

/** Returns whether the same message or tap has come within the last three seconds. */
export function isRepeat({ id, data }: { id?: string; data: Record<string, unknown> }) {
  const now = Date.now();
  for (const [key, time] of handledAt) {
    if (now - time >= REPEAT_WINDOW_MS) handledAt.delete(key);
  }
  const key = id || JSON.stringify(data);
  if (handledAt.has(key)) return true;
  handledAt.set(key, now);
  return false;
}
