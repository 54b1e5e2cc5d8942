/** Time enough for a return that follows at once. Later the rider has gone on after all. */
const COUNTS_FOR_MS = 15 * 60_000;

/** Whether what was begun then, in milliseconds since 1970, still belongs to this moment. */
export const isRecent = (begunAt: number) => Date.now() - begunAt < COUNTS_FOR_MS;
