import { randomUUID } from 'node:crypto';

const givenOut = new Set<string>();

/** Passes everybody; the token is good for one sign-in. */
export function giveCaptchaToken() {
  const token = `captcha-${randomUUID()}`;
  givenOut.add(token);
  return token;
}

export function takeCaptchaToken(token: string) {
  return givenOut.delete(token);
}
