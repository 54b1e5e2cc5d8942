import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Recaptcha, { type RecaptchaRef } from 'react-native-recaptcha-that-works';

import { LONGEST_WAIT_MS, NoAnswer } from '@/services/inTime';
import { settings } from '@/services/settings';

import type { InvisibleCaptchaComponent } from './InvisibleCaptcha.types';
import { SandboxCaptcha } from './SandboxCaptcha';

/** A challenge that was not solved in two minutes is void. */
const LONGEST_CHALLENGE_MS = 130_000;

/** The real service does not know the sandbox, which takes only tokens of its own. */
export const InvisibleCaptcha: InvisibleCaptchaComponent = props =>
  settings.IS_SANDBOX_CAPTCHA ? <SandboxCaptcha {...props} /> : <ServiceCaptcha {...props} />;

const ServiceCaptcha: InvisibleCaptchaComponent = ({
  ref,
  onVerify,
  onExpire,
  onError,
  onClose,
  size = 'invisible',
  siteKey = settings.CAPTCHA_SITE_KEY,
  baseUrl = settings.CAPTCHA_BASE_URL,
}) => {
  const view = useRef<RecaptchaRef>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  /** Does something later, unless the captcha is heard of before. */
  function plan(action: (() => void) | undefined, afterMs: number) {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => action?.(), afterMs);
  }

  function giveUp() {
    view.current?.close();
    clearTimeout(timer.current);
    onError?.(new NoAnswer());
  }

  useImperativeHandle(ref, () => ({
    open() {
      plan(giveUp, LONGEST_WAIT_MS);
      view.current?.open();
    },
    close: () => view.current?.close(),
  }));

  return (
    <Recaptcha
      ref={view}
      size={size}
      siteKey={siteKey}
      baseUrl={baseUrl}
      enterprise
      hideBadge
      style={styles.view}
      loadingComponent={<View />}
      webViewProps={{ injectedJavaScript: tellOfClosedChallenge }}
      onLoad={() => plan(giveUp, LONGEST_CHALLENGE_MS)}
      // Before an answer it closes, too.
      onClose={() => plan(onClose, 0)}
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

const styles = StyleSheet.create({ view: { backgroundColor: 'transparent' } });

/**
 * The package looks for a closed challenge where the enterprise service does not have it. Without
 * this, a rider who taps beside the pictures is left with a screen that takes no taps. A solved
 * challenge is hidden a moment before its token comes, so only the second look counts.
 */
const tellOfClosedChallenge = `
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
