const pen = document.createElement('canvas').getContext('2d');
const widthOf = (text: string) => pen?.measureText(text).width ?? 0;

/** A computer without pictures for flags draws their two signs side by side, as boxes or letters. */
export const drawsFlags = widthOf('🇺🇸') < 2 * widthOf('🇺');
