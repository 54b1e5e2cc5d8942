/** Makes the screen reader of a phone say the text. In browsers, `liveRegion` does that instead. */
export type Announce = (text: string) => void;

/** Props for an element whose changes the screen reader of a browser reads out. */
export type LiveRegion = { 'aria-live'?: 'polite' };
