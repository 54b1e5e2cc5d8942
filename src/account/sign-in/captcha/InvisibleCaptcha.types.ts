import type { ComponentType, Ref } from 'react';

export type CaptchaHandle = { open: () => void; close: () => void };

export type InvisibleCaptchaProps = {
  ref?: Ref<CaptchaHandle>;
  onVerify: (token?: string) => void;
  onExpire?: () => void;
  /** Gets a `NoAnswer` when none came in time, else whatever the captcha reports. */
  onError?: (error: unknown) => void;
  /** The captcha was closed before it gave an answer. */
  onClose?: () => void;
  size?: 'invisible' | 'compact' | 'normal';
  siteKey?: string;
  baseUrl?: string;
};

/** Asks the captcha service for a token, and the rider only where the service is in doubt. */
export type InvisibleCaptchaComponent = ComponentType<InvisibleCaptchaProps>;
