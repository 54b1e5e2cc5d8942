/** A return within this time still belongs to the report before it. Later, the unit was used after all. */
const RECENT_MS = 15 * 60_000;

/** Whether this moment, in milliseconds since 1970, is less than 15 minutes ago. */
export const isRecent = (timestamp: number) => Date.now() - timestamp < RECENT_MS;
