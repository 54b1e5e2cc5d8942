export const canDrawFlags = true;
