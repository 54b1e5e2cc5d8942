const canvas = document.createElement('canvas').getContext('2d');
const widthOf = (text: string) => canvas?.measureText(text).width ?? 0;

/** Without flag emojis, "🇺🇸" is drawn as its two letters and is as wide as both. */
export const canDrawFlags = widthOf('🇺🇸') < 2 * widthOf('🇺');
