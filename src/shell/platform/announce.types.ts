/** Makes the screen reader of a phone say the text. In browsers, `liveRegion` does that instead. */
export type Announce = (text: string) => void;

/** Props that make a browser's screen reader read out an element's changes. */
export type LiveRegion = { 'aria-live'?: 'polite' };
