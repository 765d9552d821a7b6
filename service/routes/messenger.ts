import { Hono } from 'hono';
import { html } from 'hono/html';

import { findByTelegramToken, inTurn, nextId, saveAccount } from '../users/accounts';

/** Plays the messenger's bot: whoever comes with the token of an account gets its alerts from now on. */
export const messengerRoutes = new Hono().get('/OvalixAlert_bot', async (c) => {
  const account = findByTelegramToken(c.req.query('start'));
  if (account)
    await inTurn(account.email, async () => {
      account.telegramChatId ??= nextId();
      await saveAccount(account);
    });
  const answer = account
    ? 'You are connected. Your price alerts will arrive here. Now go back to Ovalix.'
    : 'I don’t know you yet. Please open me from a price alert in Ovalix.';
  return c.html(
    html`<!doctype html>
      <meta name="viewport" content="width=device-width" />
      <title>Ovalix Bot</title>
      <body style="font: 17px/1.5 system-ui, sans-serif; margin: 32px 20px; color-scheme: light dark">
        <h1>Ovalix Bot</h1>
        <p>${answer}</p>
      </body>`,
    account ? 200 : 404,
  );
});
