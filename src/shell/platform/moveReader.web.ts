import type { MoveReader } from './moveReader.types';

export const moveReader: MoveReader = text => {
  const element = text as unknown as HTMLElement;
  element.tabIndex = -1;
  element.style.outline = 'none';
  // A browser would scroll the whole app towards what is still sliding in.
  element.focus({ preventScroll: true });
};
