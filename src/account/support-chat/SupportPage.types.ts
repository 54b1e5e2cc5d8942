import type { ComponentType } from 'react';

export type SupportPageProps = {
  address: string;
  /** JavaScript that runs in the page once it has loaded. */
  script: string;
  /** Called with each message that the script posts. */
  onMessage: (text: string) => void;
  onLoadStart: () => void;
  onLoadEnd: () => void;
  onError: (reason: string) => void;
};

/** A web page into which the app injects a script. */
export type SupportPageComponent = ComponentType<SupportPageProps>;
