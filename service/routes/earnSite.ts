import { type Context, Hono } from 'hono';
import { html } from 'hono/html';

import { findReward, isRussian, wordsIn } from '../data/rewards';
import { countOwners, inTurn, saveAccount } from '../users/accounts';
import { findKnownAccount } from '../users/demoAccounts';
import { take } from '../users/ownRewards';
import { rewardRecord } from './earnHub';
import { failure, wordOf } from './requests';
import { page } from './site';

const words = {
  price: { en: 'Price in spaceships', ru: 'Цена в звездолётах' },
  email: { en: 'E-mail address of your account', ru: 'Адрес почты вашего аккаунта' },
  take: { en: 'Get it', ru: 'Получить' },
  taken: {
    en: 'It is yours. You find it in the app, under “My Rewards”.',
    ru: 'Готово. Награда ждёт вас в приложении, в разделе «Мои награды».',
  },
  owned: { en: 'You have this reward already', ru: 'Эта награда у вас уже есть' },
  over: { en: 'This reward is no longer to be had', ru: 'Эту награду уже не получить' },
  tooDear: { en: 'You don’t have enough spaceships yet', ru: 'Вам пока не хватает звездолётов' },
  unknown: { en: 'There is no such account', ru: 'Такого аккаунта нет' },
};

const languageOf = (c: Context) => (c.req.path.startsWith('/ru/') ? 'ru' : 'en');

function showReward(c: Context, slug: string, message = '') {
  const lang = languageOf(c);
  const reward = findReward(slug);
  if (!reward) throw failure(404, 'Not found');
  const { title, image, description = '', amount } = rewardRecord(reward, lang);
  return c.html(
    page(
      title,
      html`<img src="${image}" alt="" style="width: 100%; border-radius: 10px" />
        <p>${description.replace(/<[^>]+>/g, '')}</p>
        <p>${wordsIn(lang, words.price)}: <b>${amount}</b></p>
        <p role="status"><b>${message}</b></p>
        <form method="post">
          <label for="email">${wordsIn(lang, words.email)}</label>
          <input id="email" name="email" type="email" autocapitalize="none" required />
          <button class="main">${wordsIn(lang, words.take)}</button>
        </form>`,
      isRussian(lang) ? 'ru' : 'en',
    ),
  );
}

/** Buys the reward for whoever the address belongs to: like all of this service, it believes what it is told. */
async function takeReward(c: Context, slug: string) {
  const lang = languageOf(c);
  const { email } = await c.req.parseBody().catch((): Record<string, unknown> => ({}));
  const address = wordOf(email);
  const outcome = await inTurn(address, async () => {
    const reward = findReward(slug);
    const account = await findKnownAccount(address);
    if (!reward || !account) return 'unknown';
    const refusal = take(account, reward, countOwners(slug), Date.now());
    await saveAccount(account);
    return refusal ?? 'taken';
  });
  return showReward(c, slug, wordsIn(lang, words[outcome]));
}

const PAGE = '/earn/:kind{rewards|quests}/:slug';

/** The pages of the web site on which rewards are bought. */
export const earnSiteRoutes = new Hono()
  .get(PAGE, (c) => showReward(c, c.req.param('slug')))
  .get(`/ru${PAGE}`, (c) => showReward(c, c.req.param('slug')))
  .post(PAGE, (c) => takeReward(c, c.req.param('slug')))
  .post(`/ru${PAGE}`, (c) => takeReward(c, c.req.param('slug')));
