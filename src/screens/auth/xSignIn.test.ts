import { TWITTER_REDIRECT_PAGE as page } from '@/hooks/useTwitterSignIn';

import { makeState, readAnswer, writeLoginAddress } from './xSignIn';

test.each([
  [`${page}?state=abcde&code=X1-_y`, { code: 'X1-_y' }],
  [`${page}?error=access_denied&state=abcde`, 'refused'],
  [`${page}?state=other&code=X1`, undefined],
  [`${page}?state=abcdef&code=X1`, undefined],
  [`https://elsewhere.example/?next=${page}?state=abcde&code=X1`, undefined],
  [`https://elsewhere.example/?next=${page}?error=access_denied`, undefined],
  [page, undefined],
])('%s', (address, answer) => expect(readAnswer(address, 'abcde')).toEqual(answer));

test('the login page leads on to the question, with a state of its own each time', () => {
  const state = makeState();
  expect(state).toMatch(/^[a-z]{5}$/);
  const { pathname, searchParams, search } = new URL(writeLoginAddress(state));
  expect(pathname).toBe('/i/flow/login');
  expect(search).toContain('follows.read%2520offline.access');
  const question = new URL(searchParams.get('redirect_after_login') ?? '', 'https://x.example');
  expect(Object.fromEntries(question.searchParams)).toMatchObject({
    response_type: 'code',
    redirect_uri: page,
    state,
    code_challenge_method: 'plain',
  });
});
