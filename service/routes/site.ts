import { Hono } from 'hono';
import { html } from 'hono/html';

import { ownAddress } from '../pictures';
import { giveCaptchaToken, giveXCode } from '../users/outsideSignIns';
import { failure, isEmail } from './requests';

type Content = ReturnType<typeof html>;

export const page = (title: string, body: Content, language = 'en') =>
  html`<!doctype html>
    <html lang="${language}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <style>
          :root {
            color-scheme: light dark;
          }
          body {
            max-width: 640px;
            margin: 0 auto;
            padding: 24px 20px;
            font:
              16px/1.5 system-ui,
              sans-serif;
          }
          label {
            display: block;
            margin: 24px 0 6px;
          }
          input,
          button {
            box-sizing: border-box;
            width: 100%;
            min-height: 45px;
            border-radius: 10px;
            font: inherit;
          }
          input {
            padding: 0 14px;
            border: 1px solid #8899;
          }
          button {
            margin-top: 12px;
            border: 1px solid #0587ff;
            background: none;
            color: #0587ff;
            font-weight: 600;
          }
          button.main {
            background: #0587ff;
            color: #fff;
          }
        </style>
      </head>
      <body>
        <h1>${title}</h1>
        ${body}
      </body>
    </html>`;

/** The pages of the web site that the app links to. */
const sitePages = {
  'privacy-policy': {
    en: [
      'Privacy Policy',
      'Ovalix keeps what you enter, so that you find it again on your next phone: your e-mail address, watchlists, portfolios and alerts. Delete your account in the settings, and all of it is gone.',
    ],
    ru: [
      'Политика конфиденциальности',
      'Ovalix хранит то, что вы вводите, чтобы вы нашли это и на новом телефоне: адрес почты, списки, портфели и оповещения. Удалите аккаунт в настройках, и всё это исчезнет.',
    ],
  },
  'terms-and-conditions': {
    en: [
      'Terms and Conditions',
      'Ovalix shows what the market does. It gives no advice, and what you do with your money is up to you.',
    ],
    ru: [
      'Условия использования',
      'Ovalix показывает, что происходит на рынке. Это не советы: как поступать со своими деньгами, решаете вы.',
    ],
  },
} as const;

type SitePage = keyof typeof sitePages;
const isSitePage = (name: string): name is SitePage => Object.hasOwn(sitePages, name);

function writeSitePage(name: string, language: 'en' | 'ru') {
  if (!isSitePage(name)) throw failure(404, 'Not found');
  const [title, text] = sitePages[name][language];
  return page(title, html`<p>${text}</p>`, language);
}

/** Does what the captcha's own script does, with a question that everybody can answer. */
const CAPTCHA_SCRIPT = `{
  const { src } = document.currentScript;
  window.grecaptcha = {
    render(id, { callback, theme }) {
      const label = document.createElement('label');
      const box = document.createElement('input');
      box.type = 'checkbox';
      label.append(box, ' I’m not a robot');
      label.style = 'display: flex; align-items: center; gap: 12px; box-sizing: border-box; width: 304px;'
        + 'height: 78px; padding: 0 16px; border-radius: 4px;'
        + (theme === 'dark' ? 'background: #222; color: #eee; color-scheme: dark;' : 'background: #f9f9f9; color: #222;')
        + 'font: 15px system-ui, sans-serif; box-shadow: 0 0 6px #0004';
      box.style = 'width: 24px; height: 24px; margin: 0';
      box.onchange = async () => {
        box.disabled = true;
        try {
          const reply = await fetch(new URL('token', src), { method: 'POST' });
          if (!reply.ok) throw reply.status;
          callback(await reply.text());
        } catch {
          box.checked = box.disabled = false;
        }
      };
      document.getElementById(id).append(label);
    },
  };
  window[new URL(src).searchParams.get('onload')]?.();
}`;

/** The way back from X: this very site's own page and no other. */
const isWayBack = (address: string) => address === `${ownAddress()}/auth/twitter`;

/** The web site of the app, and pages in place of those that other companies show during a sign-in. */
export const siteRoutes = new Hono()
  .get('/:name{privacy-policy|terms-and-conditions}', (c) => c.html(writeSitePage(c.req.param('name'), 'en')))
  .get('/ru/:name{privacy-policy|terms-and-conditions}', (c) =>
    c.html(writeSitePage(c.req.param('name'), 'ru')),
  )
  .get('/community/:channel', (c) =>
    c.html(page('Community', html`<p>On the real web site ${c.req.param('channel')} opens here.</p>`)),
  )
  .get('/app/:system{android|ios}', (c) =>
    c.html(page('Ovalix', html`<p>In the store, this page offers the app.</p>`)),
  )
  .get('/captcha/api.js', (c) => c.body(CAPTCHA_SCRIPT, 200, { 'content-type': 'text/javascript' }))
  // The question stands in a frame that belongs to no site.
  .post('/captcha/token', (c) => c.text(giveCaptchaToken(), 200, { 'access-control-allow-origin': '*' }))
  .get('/i/flow/login', (c) => {
    const next = c.req.query('redirect_after_login') ?? '';
    if (!/^\/i\/oauth2\/authorize\?[!-~]+$/.test(next)) throw failure(400, 'Unknown way on');
    return c.redirect(next);
  })
  .get('/i/oauth2/authorize', (c) => {
    const { redirect_uri: back = '', state = '', client_id: client } = c.req.query();
    if (!isWayBack(back) || !state || !client) throw failure(400, 'The request is not complete');
    return c.html(
      page(
        'Log in to X',
        html`<p>Ovalix would like to know who you are. This page stands in for the one of X.</p>
          <form action="/i/oauth2/answer">
            <input type="hidden" name="redirect_uri" value="${back}" /><input
              type="hidden"
              name="state"
              value="${state}"
            />
            <label for="email">E-mail address of your X account, if it has one</label>
            <input id="email" name="email" type="email" autocapitalize="none" />
            <button class="main" name="answer" value="yes">Authorize app</button>
            <button name="answer" value="no" formnovalidate>Cancel</button>
          </form>`,
      ),
    );
  })
  .get('/i/oauth2/answer', (c) => {
    const { redirect_uri: back = '', state = '', answer, email = '' } = c.req.query();
    if (!isWayBack(back) || (email && !isEmail(email))) throw failure(400, 'Wrong request');
    const query =
      answer === 'yes'
        ? `state=${encodeURIComponent(state)}&code=${giveXCode(email)}`
        : `error=access_denied&state=${encodeURIComponent(state)}`;
    return c.redirect(`${back}?${query}`);
  })
  // A phone sees where its web view goes. A browser can't look into the frame, so the page says where it is.
  .get('/auth/twitter', (c) =>
    c.html(
      page(
        'Back to Ovalix',
        html`<p>One moment…</p>
          <script>
            parent.postMessage(location.href, location.origin);
          </script>`,
      ),
    ),
  );
