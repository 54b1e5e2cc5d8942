import type { FocusScreenReader } from './focusScreenReader.types';

export const focusScreenReader: FocusScreenReader = text => {
  const element = text as unknown as HTMLElement;
  element.tabIndex = -1;
  element.style.outline = 'none';
  // Otherwise the browser would scroll the whole app, towards a sheet that is still sliding in.
  element.focus({ preventScroll: true });
};
