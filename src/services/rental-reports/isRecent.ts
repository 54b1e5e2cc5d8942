/** A return within 15 minutes of a report counts as caused by the reported problem. */
const RECENT_MS = 15 * 60_000;

export const isRecent = (timestamp: number) => Date.now() - timestamp < RECENT_MS;
