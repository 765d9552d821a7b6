import { randomUUID } from 'node:crypto';

/** What the pages that stand in for other companies have given out, until the app sends it back. */
const captchaTokens = new Set<string>();
const xEmails = new Map<string, string>();

export function giveCaptchaToken() {
  const token = randomUUID();
  captchaTokens.add(token);
  return token;
}

/** Whether this token was given for a solved captcha. Each is good for one request. */
export const takeCaptchaToken = (token: string) => captchaTokens.delete(token);

/** A code that says that somebody has agreed at X. Not every account there has an e-mail address. */
export function giveXCode(email = '') {
  const code = randomUUID();
  xEmails.set(code, email);
  return code;
}

/** Nothing for a code that was never given. */
export const findXEmail = (code: string) => xEmails.get(code);

/** A code is good for one session. */
export const dropXCode = (code: string) => xEmails.delete(code);
