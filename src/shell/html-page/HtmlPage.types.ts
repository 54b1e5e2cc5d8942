import type { ComponentType } from 'react';

/** Shows HTML from a server. It can neither run scripts nor read the app's data. */
export type HtmlPageComponent = ComponentType<{
  title: string;
  html: string;
  /** Called whenever the end of the text is visible: for a short text, soon after it has loaded. */
  onEndReached?: () => void;
}>;
