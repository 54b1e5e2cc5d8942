/**
 * Lets a screen reader say what has changed by itself. A phone is told the words; a browser reads
 * whatever changes inside an element that was given the `liveRegion`.
 */
export type Announce = (text: string) => void;

export type LiveRegion = { 'aria-live'?: 'polite' };
