/** A return this soon after a report is put down to what was reported. */
const RECENT_MS = 15 * 60_000;

export const isRecent = (timestamp: number) => Date.now() - timestamp < RECENT_MS;
