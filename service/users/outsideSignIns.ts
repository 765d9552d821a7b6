import { randomUUID } from 'node:crypto';

/** What the pages in place of other companies have handed out, until the app brings it back. */
const captchaTokens = new Set<string>();
const xEmails = new Map<string, string>();

export function giveCaptchaToken() {
  const token = randomUUID();
  captchaTokens.add(token);
  return token;
}

/** Whether somebody has solved a captcha for it; each is good for one request. */
export const takeCaptchaToken = (token: string) => captchaTokens.delete(token);

/** The code of somebody's consent at X. Not every account there has an e-mail address. */
export function giveXCode(email = '') {
  const code = randomUUID();
  xEmails.set(code, email);
  return code;
}

/** Nothing for a code that was never given. */
export const findXEmail = (code: string) => xEmails.get(code);

/** A code is good for one session. */
export const dropXCode = (code: string) => xEmails.delete(code);
