import type { Announce, LiveRegion } from './announce.types';

export const announce: Announce = () => {};

export const liveRegion: LiveRegion = { 'aria-live': 'polite' };
