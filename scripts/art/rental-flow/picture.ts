type Size = { width: number; height: number };

export type Still = Size & { draw: string };
/** `draw` returns the picture at a time, in seconds from the start. */
export type Animation = Size & { seconds: number; draw: (time: number) => string };

/** Pictures by their paths in src/assets/images. */
export type Pictures = Record<string, Still | Animation>;

export const card = { width: 720, height: 540 };
export const page = { width: 720, height: 960 };
export const sheet = { width: 1080, height: 810 };
