import { X_SIGN_IN } from '@/core/constants';
import { TWITTER_REDIRECT_PAGE } from '@/hooks/useTwitterSignIn';

const SCOPES = 'follows.read offline.access like.read users.read tweet.read';
const STATE_LENGTH = 5;

/** A random text for this opening of X's page: an answer without it is forged. */
export const makeState = () =>
  Array.from({ length: STATE_LENGTH }, () => Math.floor(10 + Math.random() * 26).toString(36)).join('');

/** X's login page, which goes on to the question whether Ovalix may know who somebody is. */
export function writeLoginAddress(state: string) {
  const question = [
    'response_type=code',
    `client_id=${X_SIGN_IN.clientId}`,
    `redirect_uri=${TWITTER_REDIRECT_PAGE}`,
    `scope=${encodeURIComponent(SCOPES)}`,
    `state=${state}`,
    `code_challenge=${X_SIGN_IN.codeChallenge}`,
    'code_challenge_method=plain',
  ].join('&');
  const next = encodeURIComponent(`/i/oauth2/authorize?${question}`);
  return `${X_SIGN_IN.site}i/flow/login?redirect_after_login=${next}`;
}

/** What an address says of the sign-in: the code of the person's consent, a refusal, or nothing yet. */
export function readAnswer(address: string, state: string): { code: string } | 'refused' | undefined {
  if (address.startsWith(`${TWITTER_REDIRECT_PAGE}?error=access_denied`)) return 'refused';
  const start = `${TWITTER_REDIRECT_PAGE}?state=${state}&code=`;
  return address.startsWith(start) ? { code: address.slice(start.length) } : undefined;
}
