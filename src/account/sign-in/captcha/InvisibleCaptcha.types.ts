import type { ComponentType, Ref } from 'react';

export type CaptchaHandle = { open: () => void; close: () => void };

export type InvisibleCaptchaProps = {
  ref?: Ref<CaptchaHandle>;
  onVerify: (token?: string) => void;
  onExpire?: () => void;
  /** Gets `NoAnswerError` after a timeout, otherwise whatever the captcha reports. */
  onError?: (error: unknown) => void;
  /** The captcha was closed before it gave a token. */
  onClose?: () => void;
  size?: 'invisible' | 'compact' | 'normal';
  siteKey?: string;
  baseUrl?: string;
};

/** Gets a token from the captcha service, which shows a challenge only to riders who may be robots. */
export type InvisibleCaptchaComponent = ComponentType<InvisibleCaptchaProps>;
