import type { ComponentType } from 'react';

/**
 * Shows a text that a server sent as HTML, where it can neither run anything nor reach what the
 * app keeps. Its links open outside the app.
 */
export type HtmlPageComponent = ComponentType<{
  title: string;
  html: string;
  /** The rider has seen the end of the text; a short one shows it at once. May be called again. */
  onEndReached?: () => void;
}>;
