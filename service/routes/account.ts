import { Hono, type HonoRequest } from 'hono';
import { createMiddleware } from 'hono/factory';

import {
  addAccount,
  addPushToken,
  endSessions,
  inTurn,
  openSession,
  removeAccount,
  removePushToken,
  saveAccount,
  takeFromOthers,
  toUserInfo,
} from '../users/accounts';
import { findKnownAccount } from '../users/demoAccounts';
import { dropXCode, findXEmail, takeCaptchaToken } from '../users/outsideSignIns';
import { hashPassword, isPassword } from '../users/passwords';
import {
  failure,
  isEmail,
  optionalTextOf,
  type Owned,
  readBody,
  recordOf,
  signedIn,
  textOf,
  tokenOf,
} from './requests';

/** The code that confirms an e-mail address. No mail leaves this service, so it is always the same. */
const CONFIRMATION_CODE = '12345';

/** Answers to web sign-ins that were confirmed or declined. Until then any code of the web page's form is open. */
const closedQrCodes = new Set<string>();

function emailOf(body: Record<string, unknown>) {
  const email = textOf(body, 'email', 80).trim();
  if (!isEmail(email)) throw failure(400, 'Enter a valid e-mail address');
  return email;
}

function checkCaptcha(body: Record<string, unknown>) {
  if (!takeCaptchaToken(textOf(body, 'recaptchaToken', 5000))) throw failure(400, 'Please solve the captcha');
}

function newPasswordOf(body: Record<string, unknown>, name: string) {
  const password = textOf(body, name, 80);
  if (password.trim().length < 8) throw failure(400, 'The password needs at least 8 characters');
  return password;
}

/** Signs in whoever the address belongs to; somebody new gets an account. */
const enter = (email: string) =>
  inTurn(email, async () => openSession((await findKnownAccount(email)) ?? addAccount({ email })));

/**
 * The address in an identity token. The companies that sign such tokens are out of reach here, so the token is
 * taken at its word; a plain e-mail address serves as well.
 */
function emailOfIdentity(token: string) {
  const payload = token.split('.')[1];
  let email = token;
  if (token.split('.').length === 3 && payload && !token.includes('@')) {
    try {
      const claims: unknown = JSON.parse(Buffer.from(payload, 'base64url').toString());
      if (typeof claims === 'object' && claims !== null && 'email' in claims) email = String(claims.email);
    } catch {
      // Refused below.
    }
  }
  if (!isEmail(email)) throw failure(400, 'The identity token is not valid');
  return email;
}

function openQrCode(request: HonoRequest) {
  const code = request.param('code') ?? '';
  if (!/^ovalix-[\w-]{4,}$/.test(code) || closedQrCodes.has(code)) {
    throw failure(404, 'This code is not valid any more');
  }
  return code;
}

const pushTokenOf = async (request: HonoRequest) => textOf(await readBody(request), 'token', 4096);

/** Messages to a phone go to whoever used it last. */
const onPhone = createMiddleware<Owned>(async (c, next) => {
  const pushToken = await pushTokenOf(c.req);
  await inTurn(`phone ${pushToken}`, async () => {
    await next();
    if (!c.error) await takeFromOthers(pushToken, c.get('account'));
  });
});

export const accountRoutes = new Hono()
  .post('/v0/auth/password', async (c) => {
    const body = await readBody(c.req);
    const email = textOf(body, 'email');
    const session = await inTurn(email, async () => {
      const account = await findKnownAccount(email);
      if (!account || !(await isPassword(body.password, account.password))) {
        throw failure(400, 'Wrong e-mail or password');
      }
      return openSession(account);
    });
    return c.json(session);
  })
  .post('/v0/auth/google-id', async (c) =>
    c.json(await enter(emailOfIdentity(textOf(await readBody(c.req), 'access_token', 5000)))),
  )
  .post('/v0/auth/apple', async (c) =>
    c.json(await enter(emailOfIdentity(textOf(await readBody(c.req), 'id_token', 5000)))),
  )
  .post('/v0/auth/twitter-authorize', async (c) => {
    const body = await readBody(c.req);
    const authCode = recordOf(body, 'authCode');
    textOf(authCode, 'redirect_uri', 500);
    const xCode = textOf(authCode, 'code', 500);
    const knownEmail = findXEmail(xCode);
    if (knownEmail === undefined) throw failure(400, 'X does not know this sign-in any more');
    if (knownEmail) {
      dropXCode(xCode);
      return c.json(await enter(knownEmail));
    }

    if (!optionalTextOf(body, 'email')) throw failure(400, 'No email');
    const email = emailOf(body);
    const code = optionalTextOf(body, 'code');
    if (!code) throw failure(401, 'Email confirmation required');
    if (code !== CONFIRMATION_CODE) throw failure(400, 'Wrong confirmation code');
    dropXCode(xCode);
    return c.json(await enter(email));
  })
  .post('/v0/auth/register', async (c) => {
    const body = await readBody(c.req);
    const email = emailOf(body);
    const password = newPasswordOf(body, 'password');
    checkCaptcha(body);
    const { id } = await inTurn(email, async () => {
      if (await findKnownAccount(email)) throw failure(400, 'An account with this e-mail exists already');
      const account = addAccount({ email, password: await hashPassword(password) });
      await saveAccount(account);
      return account;
    });
    return c.json({ user: { id } }, 201);
  })
  .post('/v0/auth/password/reset/init', async (c) => {
    // The same answer for everyone: it must not tell who has an account.
    const body = await readBody(c.req);
    emailOf(body);
    checkCaptcha(body);
    return c.json({ success: true });
  })
  .post('/v0/auth/password/change', signedIn, async (c) => {
    const body = await readBody(c.req);
    const account = c.get('account');
    if (!(await isPassword(body.oldPassword, account.password))) {
      throw failure(400, 'The old password is wrong');
    }
    account.password = await hashPassword(newPasswordOf(body, 'newPassword'));
    // Signs out all other devices: somebody else may know the old password.
    endSessions(account, tokenOf(c.req));
    return c.json({ success: true });
  })
  .get('/v0/auth', signedIn, (c) => {
    const { watchlists, ...user } = toUserInfo(c.get('account'));
    return c.json(c.req.query('addWatchlists') === 'true' ? { ...user, watchlists } : user);
  })
  .delete('/v0/auth/delete', signedIn, async (c) => {
    await removeAccount(c.get('account'));
    return c.json({ success: true });
  })
  .get('/v0/auth/qr-code/:code/data', (c) => {
    openQrCode(c.req);
    return c.json({
      ip: '203.0.113.24',
      country: 'DE',
      userAgent: 'Mozilla/5.0 (X11; Linux x86_64) Firefox/140.0',
    });
  })
  .post('/v0/auth/qr-code/:code', signedIn, (c) => {
    closedQrCodes.add(openQrCode(c.req));
    return c.json({ success: true });
  })
  .post('/v0/auth/qr-code/:code/decline', signedIn, (c) => {
    closedQrCodes.add(openQrCode(c.req));
    return c.json({ success: true });
  })
  .post('/v0/user/fcm-token', onPhone, signedIn, async (c) => {
    const account = c.get('account');
    addPushToken(account, await pushTokenOf(c.req), tokenOf(c.req) ?? '');
    return c.json({ data: toUserInfo(account) }, 201);
  })
  .delete('/v0/user/fcm-token', signedIn, async (c) => {
    const account = c.get('account');
    removePushToken(account, await pushTokenOf(c.req));
    return c.json({ data: toUserInfo(account) });
  })
  .post('/v0/feedback/issues', async (c) => {
    const body = await readBody(c.req);
    textOf(body, 'subject');
    return c.json({ status: 'ok' }, 201);
  });
