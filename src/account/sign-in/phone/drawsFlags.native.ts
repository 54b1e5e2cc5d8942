export const drawsFlags = true;
