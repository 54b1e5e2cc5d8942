import { useEffect, useImperativeHandle, useRef } from 'react';

import { request } from '@/services/request';
import { settings } from '@/services/settings';

import type { InvisibleCaptchaComponent } from './InvisibleCaptcha.types';

/** Gets a token from the sandbox, which shows no challenge. */
export const SandboxCaptcha: InvisibleCaptchaComponent = ({
  ref,
  onVerify,
  onError,
  onClose,
  baseUrl = settings.CAPTCHA_BASE_URL,
}) => {
  const isOpen = useRef(false);
  useEffect(() => () => void (isOpen.current = false), []);

  async function open() {
    isOpen.current = true;
    const result = await fetchToken(baseUrl).then(
      token => ({ token }),
      (error: unknown) => ({ error }),
    );
    if (!isOpen.current) return;
    isOpen.current = false;
    if ('error' in result) onError?.(result.error);
    else onVerify(result.token);
  }

  function close() {
    if (!isOpen.current) return;
    isOpen.current = false;
    onClose?.();
  }

  useImperativeHandle(ref, () => ({ open, close }));
  return null;
};

async function fetchToken(baseUrl: string) {
  const { ok, json } = await request(baseUrl, { method: 'POST' });
  const { token, message } = json<{ token?: string; message?: string }>();
  if (!ok) throw new Error(message);
  return token;
}
