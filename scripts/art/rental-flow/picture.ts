type Size = { width: number; height: number };

export type Still = Size & { draw: string };
/** Drawn anew for every moment, in seconds from its start. */
export type Animation = Size & { seconds: number; draw: (time: number) => string };

/** By the name of the file in src/package/assets/img. */
export type Pictures = Record<string, Still | Animation>;
