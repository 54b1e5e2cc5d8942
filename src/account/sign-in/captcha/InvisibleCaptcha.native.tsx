import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Recaptcha, { type RecaptchaRef } from 'react-native-recaptcha-that-works';

import { settings } from '@/services/settings';
import { LONGEST_WAIT_MS, NoAnswerError } from '@/services/withTimeout';

import type { InvisibleCaptchaComponent } from './InvisibleCaptcha.types';
import { SandboxCaptcha } from './SandboxCaptcha';

/** A little longer than the two minutes after which a challenge expires. */
const LONGEST_CHALLENGE_MS = 130_000;

/** The sandbox accepts only tokens of its own, so it has its own captcha. */
export const InvisibleCaptcha: InvisibleCaptchaComponent = props =>
  settings.IS_SANDBOX_CAPTCHA ? <SandboxCaptcha {...props} /> : <GoogleCaptcha {...props} />;

const GoogleCaptcha: InvisibleCaptchaComponent = ({
  ref,
  onVerify,
  onExpire,
  onError,
  onClose,
  size = 'invisible',
  siteKey = settings.CAPTCHA_SITE_KEY,
  baseUrl = settings.CAPTCHA_BASE_URL,
}) => {
  const recaptcha = useRef<RecaptchaRef>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  /** Runs the action after this time, unless the captcha reports something before. */
  function restartTimer(action: (() => void) | undefined, afterMs: number) {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => action?.(), afterMs);
  }

  function giveUp() {
    recaptcha.current?.close();
    // Closing has started the timer for `onClose`, which must not follow the error.
    clearTimeout(timer.current);
    onError?.(new NoAnswerError());
  }

  useImperativeHandle(ref, () => ({
    open() {
      restartTimer(giveUp, LONGEST_WAIT_MS);
      recaptcha.current?.open();
    },
    close: () => recaptcha.current?.close(),
  }));

  return (
    <Recaptcha
      ref={recaptcha}
      size={size}
      siteKey={siteKey}
      baseUrl={baseUrl}
      enterprise
      hideBadge
      style={styles.recaptcha}
      loadingComponent={<View />}
      webViewProps={{ injectedJavaScript: closedChallengeScript }}
      onLoad={() => restartTimer(giveUp, LONGEST_CHALLENGE_MS)}
      // The library also calls this right before `onVerify` and `onError`, which stop the timer.
      onClose={() => restartTimer(onClose, 0)}
      onVerify={token => {
        clearTimeout(timer.current);
        onVerify(token);
      }}
      onExpire={onExpire}
      onError={(error: unknown) => {
        clearTimeout(timer.current);
        onError?.(error);
      }}
    />
  );
};

const styles = StyleSheet.create({ recaptcha: { backgroundColor: 'transparent' } });

/**
 * react-native-recaptcha-that-works 2.0.0 does not notice when riders close an enterprise challenge, and its
 * modal would go on taking all taps. This script posts the library's own "close" message. It checks twice,
 * because a solved challenge also disappears, a moment before its token comes.
 */
const closedChallengeScript = `
  let wasShown = false;
  let hiddenLooks = 0;
  setInterval(() => {
    const challenge = document.querySelector('iframe[src*="/recaptcha/enterprise/bframe"]');
    const isShown = !!challenge && getComputedStyle(challenge).visibility === 'visible';
    hiddenLooks = isShown ? 0 : hiddenLooks + 1;
    if (isShown) wasShown = true;
    if (wasShown && hiddenLooks === 2) window.ReactNativeWebView.postMessage('{"close":[]}');
  }, 1000);
  true;`;
