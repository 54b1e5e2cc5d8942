import { randomUUID } from 'node:crypto';

const unusedTokens = new Set<string>();

/** Issues a token without checking anything. It is valid for one sign-in. */
export function issueCaptchaToken() {
  const token = `captcha-${randomUUID()}`;
  unusedTokens.add(token);
  return token;
}

export function redeemCaptchaToken(token: string) {
  return unusedTokens.delete(token);
}
