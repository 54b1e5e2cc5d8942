const REPEAT_WINDOW_MS = 3_000;

/** The returned function recognizes a message that the phone reports twice, through different listeners. */
export function createRepeatFilter() {
  const seenAt = new Map<string, number>();

  return function isRepeat({ id, data }: { id?: string; data: Record<string, unknown> }) {
    const now = Date.now();
    for (const [key, time] of seenAt) {
      if (now - time >= REPEAT_WINDOW_MS) seenAt.delete(key);
    }
    const key = id || JSON.stringify(data);
    if (seenAt.has(key)) return true;
    seenAt.set(key, now);
    return false;
  };
}
