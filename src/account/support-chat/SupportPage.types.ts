import type { ComponentType } from 'react';

export type SupportPageProps = {
  address: string;
  /** Runs in the page once that has loaded. */
  script: string;
  /** Gets what the script says. */
  onMessage: (text: string) => void;
  onLoadStart: () => void;
  onLoadEnd: () => void;
  onError: (reason: string) => void;
};

/** A page of the web that the app may put a script into. */
export type SupportPageComponent = ComponentType<SupportPageProps>;
