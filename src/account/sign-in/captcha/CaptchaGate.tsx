import { useImperativeHandle, useRef, type Ref } from 'react';

import { Analytics, failureText, type Events } from '@/services/analytics';
import { NoAnswerError } from '@/services/withTimeout';
import { showErrorToast } from '@/shell/toast';

import { describeCaptchaError } from './describeCaptchaError';
import { InvisibleCaptcha } from './InvisibleCaptcha';
import type { CaptchaHandle } from './InvisibleCaptcha.types';

export type CaptchaGateHandle = {
  /** Resolves to undefined if the captcha was closed, expired or failed. Shows an error toast if it failed. */
  requestToken: () => Promise<string | undefined>;
};

type CaptchaScreen = Events['Captcha Opened']['screen'];

type CaptchaGateProps = {
  ref: Ref<CaptchaGateHandle>;
  screen: CaptchaScreen;
  /** What the rider reads when the captcha reports an error. */
  errorMessage?: string;
};

/** Turns the captcha's callbacks into one promise, and tracks each attempt. */
export function CaptchaGate({ ref, screen, errorMessage }: CaptchaGateProps) {
  const captcha = useRef<CaptchaHandle>(null);
  const resolveToken = useRef<(token?: string) => void>(undefined);

  useImperativeHandle(ref, () => ({
    requestToken() {
      void Analytics.track('Captcha Opened', { screen, timestamp: now() });
      return new Promise(resolve => {
        resolveToken.current = resolve;
        captcha.current?.open();
      });
    },
  }));

  function handleVerify(token = '') {
    const tokenLength = token.length;
    void Analytics.track('Captcha Verified', { screen, tokenLength, timestamp: now() });
    resolveToken.current?.(token);
  }

  function handleExpire() {
    void Analytics.track('Captcha Expired', { screen, timestamp: now() });
    resolveToken.current?.();
  }

  function handleError(error: unknown) {
    trackCaptchaError(screen, error);
    showErrorToast(error instanceof NoAnswerError ? error : errorMessage);
    resolveToken.current?.();
  }

  return (
    <InvisibleCaptcha
      ref={captcha}
      onVerify={handleVerify}
      onExpire={handleExpire}
      onError={handleError}
      onClose={() => resolveToken.current?.()}
    />
  );
}

function trackCaptchaError(screen: CaptchaScreen, error: unknown) {
  const details =
    screen === 'signin'
      ? { error_details: describeCaptchaError(error) }
      : { error_message: failureText(error) };
  void Analytics.track('Captcha Error', { screen, ...details, timestamp: now() });
}

const now = () => new Date().toISOString();
